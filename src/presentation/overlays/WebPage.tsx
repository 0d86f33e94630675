import { useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { openUrl } from '@/platform/openUrl'
import { WebView } from '@/platform/webView'
import type { WebViewProps } from '@/platform/webView/types'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { log } from '@/shared/lib/log'
import { askToLeave } from './askToLeave'
import { createExperienceComponentStyles } from './experienceComponentStyles'

export interface WebPageProps {
  source: WebViewProps['source']
  goBackRef: WebViewProps['goBackRef']
  /** Runs before the page is handed to the browser. */
  onLeave: () => void
}

/** A page as it is, or what went wrong. */
export function WebPage({ source, goBackRef, onLeave }: WebPageProps) {
  const [hasFailed, setHasFailed] = useState(false)
  if (hasFailed) return <FailedPage source={source} onLeave={onLeave} onRetry={() => setHasFailed(false)} />
  return (
    <WebView
      source={source}
      goBackRef={goBackRef}
      probe={addressOf(source)}
      onOutsideLink={askToLeave}
      style={styles.page}
      startInLoadingState
      scalesPageToFit
      mixedContentMode="compatibility"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      automaticallyAdjustContentInsets
      onError={({ nativeEvent }) => {
        log.warn('[WebSheet] No se pudo cargar la página', nativeEvent)
        setHasFailed(true)
      }}
    />
  )
}

export const addressOf = (source: WebViewProps['source']) => ('uri' in source ? source.uri : undefined)

interface FailedPageProps extends Pick<WebPageProps, 'source' | 'onLeave'> {
  onRetry: () => void
}

export function FailedPage({ source, onLeave, onRetry }: FailedPageProps) {
  const { width, height } = useWindowDimensions()
  const { loadingOverlay, loadingText } = createExperienceComponentStyles(width, height)
  return (
    <View style={[loadingOverlay, styles.failure]}>
      <Text accessibilityRole="alert" style={loadingText}>
        No se pudo cargar este contenido.
      </Text>
      <PageButton onPress={onRetry}>Reintentar</PageButton>
      <BrowserButton source={source} onLeave={onLeave} />
    </View>
  )
}

/** Hands the page to the phone's browser. A page made from text has no address to hand over. */
export function BrowserButton({ source, onLeave }: Pick<WebPageProps, 'source' | 'onLeave'>) {
  const address = addressOf(source)
  if (!address) return null
  const open = () => {
    onLeave()
    openUrl.open(address).catch((error: unknown) => log.warn('[WebSheet] No se pudo abrir la URL en navegador', error))
  }
  return <PageButton onPress={open}>Abrir en navegador</PageButton>
}

function PageButton({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  const { width, height } = useWindowDimensions()
  const { openBrowserButton, openBrowserButtonText } = createExperienceComponentStyles(width, height)
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={openBrowserButton}>
      <Text style={openBrowserButtonText}>{children}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, failure: { gap: SPACING.md } })
