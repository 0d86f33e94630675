import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { appState } from '@/platform/appState'
import { orientation } from '@/platform/orientation'
import { WebView } from '@/platform/webView'
import type { WebViewProps } from '@/platform/webView/types'
import { askToLeave } from '@/presentation/overlays/askToLeave'
import { log } from '@/shared/lib/log'
import { EmbedFallback } from './EmbedFallback'
import { probeOf } from './probeOf'

export const LAZY_WEBVIEW_MIN_VISIBLE_RATIO = 0.1
const MEASURE_EVERY_MS = 600
const UNLOAD_DELAY_MS = 1500

export interface LazyWebViewProps extends Omit<WebViewProps, 'style'> {
  /** The share of its height that must lie inside the window. */
  minVisibleRatio?: number
  unloadDelayMs?: number
  /** Marks its log lines. */
  name?: string
  placeholder?: ReactNode
  renderTerminatedFallback?: () => ReactNode
  containerStyle?: StyleProp<ViewStyle>
  webViewStyle?: StyleProp<ViewStyle>
}

const renderFallback = () => <EmbedFallback />

/** A web view is the heaviest thing in an article: this one exists only while the reader has it in view. */
export function LazyWebView({
  minVisibleRatio = LAZY_WEBVIEW_MIN_VISIBLE_RATIO,
  unloadDelayMs = UNLOAD_DELAY_MS,
  name = 'WebView',
  placeholder,
  renderTerminatedFallback = renderFallback,
  containerStyle,
  webViewStyle,
  onRenderProcessGone,
  onContentProcessDidTerminate,
  ...page
}: LazyWebViewProps) {
  const container = useRef<View>(null)
  const { width: windowWidth, height: windowHeight } = useWindowDimensions()
  const isAppActive = useSyncExternalStore(appState.subscribe, () => appState.current() === 'active')
  const isScreenInFront = useIsScreenInFront()
  const [isInWindow, setIsInWindow] = useState(false)
  const [isMounted, setIsMounted] = useState(false)
  const [isTerminated, setIsTerminated] = useState(false)

  // A video that fills a turned phone is one of ours, and must play on while the article moves behind it.
  const isBehindVideo = isMounted && orientation.isHeldUpright && windowWidth > windowHeight
  const measure = () => {
    if (isBehindVideo) return
    container.current?.measureInWindow((_x, y, _width, height) => {
      const seen = Math.min(y + height, windowHeight) - Math.max(y, 0)
      setIsInWindow(height > 0 && seen / height >= minVisibleRatio)
    })
  }
  const sample = useEffectEvent(measure)
  useEffect(() => {
    sample()
    const timer = setInterval(() => sample(), MEASURE_EVERY_MS)
    return () => clearInterval(timer)
  }, [minVisibleRatio, windowHeight])

  const isVisible = isInWindow && isScreenInFront
  const mayLive = isAppActive && !isTerminated
  useEffect(() => {
    const delay = mayLive && !isVisible ? unloadDelayMs : 0
    const timer = setTimeout(() => setIsMounted(mayLive && isVisible), delay)
    return () => clearTimeout(timer)
  }, [mayLive, isVisible, unloadDelayMs])

  const lose = (message: string, event: object) => {
    log.warn(`[${name}] ${message}`, event)
    setIsTerminated(true)
  }

  const isShown = mayLive && isMounted
  return (
    <View ref={container} collapsable={false} onLayout={measure} style={[styles.container, containerStyle]}>
      {isTerminated && renderTerminatedFallback()}
      {isShown && (
        <WebView
          {...page}
          probe={probeOf(page.source)}
          onOutsideLink={askToLeave}
          style={[styles.page, webViewStyle]}
          onRenderProcessGone={(event) => {
            lose('Android WebView renderer process gone', event)
            onRenderProcessGone?.(event)
          }}
          onContentProcessDidTerminate={(event) => {
            lose('iOS WebView content process terminated', event)
            onContentProcessDidTerminate?.(event)
          }}
        />
      )}
      {!isTerminated && !isShown && placeholder}
    </View>
  )
}

/** Screens stay mounted below the one in front, and a video there would play on. */
function useIsScreenInFront() {
  const navigation = useContext(NavigationContext)
  return useSyncExternalStore(
    (listener) => {
      const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)]
      return () => ends.forEach((end) => end?.())
    },
    () => navigation?.isFocused() ?? true,
  )
}

const styles = StyleSheet.create({
  container: { width: '100%', height: '100%', overflow: 'hidden' },
  page: { flex: 1 },
})
