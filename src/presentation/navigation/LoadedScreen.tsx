import { createElement, Suspense, use, useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useIsOnline, useReconnect } from '@/application/network/connection'
import NetworkErrorScreen from '@/presentation/atoms/NetworkErrorScreen'
import { useLook } from '@/presentation/theme/look'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'
import type { ScreenSource } from './screenSource'

interface LoadedScreenProps {
  source: ScreenSource
  /** Everything else is the screen's own. */
  [prop: string]: unknown
}

/** Draws a screen as soon as its code is there, and keeps its failures inside. */
export const LoadedScreen = ({ source, ...props }: LoadedScreenProps) => (
  <ScreenErrorBoundary screenName={source.name}>
    <Suspense fallback={<Loading />}>
      <Loaded key={source.name} source={source} {...props} />
    </Suspense>
  </ScreenErrorBoundary>
)

function Loaded({ source, ...props }: { source: ScreenSource }) {
  const [loading, setLoading] = useState(source.load)
  const screen = use(loading)
  return screen ? (
    createElement(screen, props)
  ) : (
    <MissingScreen source={source} onRetry={() => setLoading(source.load())} />
  )
}

/** In a browser a screen's code comes over the connection, which may be gone when the screen is first opened. */
function MissingScreen({ source, onRetry }: { source: ScreenSource; onRetry: () => void }) {
  const isOnline = useIsOnline()
  const retry = () => {
    source.forgetFailure()
    onRetry()
  }
  useReconnect(retry)
  // The next visit asks again as well.
  useEffect(() => source.forgetFailure, [source])
  return <NetworkErrorScreen title={isOnline ? 'No se pudo abrir esta sección' : undefined} onRetry={retry} />
}

function Loading() {
  const { ground } = useLook()
  return (
    <View style={[styles.loading, { backgroundColor: ground }]}>
      <ActivityIndicator size="small" />
    </View>
  )
}

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
