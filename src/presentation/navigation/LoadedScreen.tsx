import { createElement, Suspense, use } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'
import type { ScreenSource } from './screenSource'

interface LoadedScreenProps {
  source: ScreenSource
  /** Everything else is the screen's own. */
  [prop: string]: unknown
}

/** Draws a screen as soon as its code is there, and keeps its failures inside. */
export const LoadedScreen = ({ source, ...props }: LoadedScreenProps) => (
  <ScreenErrorBoundary screenName={source.name} onError={source.forgetFailure}>
    <Suspense fallback={<Loading />}>
      <Loaded source={source} {...props} />
    </Suspense>
  </ScreenErrorBoundary>
)

function Loaded({ source, ...props }: { source: ScreenSource }) {
  return createElement(use(source.load()), props)
}

const Loading = () => (
  <View style={styles.loading}>
    <ActivityIndicator size="small" />
  </View>
)

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
