import { useEffect, useRef } from 'react'
import { WebView as SystemWebView } from 'react-native-webview'
import type { WebViewComponent } from './types'

const isPage = (address: string) => /^(?:https?|about|blob|data):/i.test(address)

export const WebView: WebViewComponent = ({
  probe,
  goBackRef,
  onLoadStart,
  onShouldStartLoadWithRequest: mayLoad,
  onOutsideLink,
  ...props
}) => {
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
      // A page would ask for the reader's place in the newspaper's name.
      geolocationEnabled={false}
      // What this list lacks, the library hands to other apps at once, also when nobody has tapped anything.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        if (isPage(request.url)) return mayLoad?.(request) !== false
        // Android waits for the answer a moment only, then opens even a telephone number as a page: refuse, then ask.
        setTimeout(() => {
          if (mayLoad?.(request) !== false) onOutsideLink?.(request.url)
        })
        return false
      }}
      {...props}
    />
  )
}
