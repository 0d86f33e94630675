import { useEffect, useRef } from 'react'
import { WebView as SystemWebView } from 'react-native-webview'
import type { WebViewComponent } from './types'

export const WebView: WebViewComponent = ({ probe, goBackRef, onLoadStart, ...props }) => {
  const page = useRef<SystemWebView>(null)
  useEffect(() => {
    if (goBackRef) return () => void (goBackRef.current = null)
  }, [goBackRef])

  return (
    <SystemWebView
      ref={page}
      onNavigationStateChange={({ canGoBack }) => {
        if (goBackRef) goBackRef.current = canGoBack ? () => page.current?.goBack() : null
      }}
      // Android also tells of each step within a page, which is there already and never ends loading.
      onLoadStart={({ nativeEvent }) => nativeEvent.loading && onLoadStart?.()}
      {...props}
    />
  )
}
