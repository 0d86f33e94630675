import type { ComponentType, RefObject } from 'react'
import type { WebViewProps as LibraryProps } from 'react-native-webview'

/** What only the phone's web view can be told; a browser's frame leaves these to the browser. */
type PhoneSettings = Pick<
  LibraryProps,
  | 'allowsFullscreenVideo'
  | 'allowsInlineMediaPlayback'
  | 'allowsProtectedMedia'
  | 'automaticallyAdjustContentInsets'
  | 'bounces'
  | 'domStorageEnabled'
  | 'incognito'
  | 'javaScriptEnabled'
  | 'mediaPlaybackRequiresUserAction'
  | 'mixedContentMode'
  | 'scalesPageToFit'
  | 'scrollEnabled'
  | 'setSupportMultipleWindows'
  | 'sharedCookiesEnabled'
  | 'showsHorizontalScrollIndicator'
  | 'showsVerticalScrollIndicator'
  | 'thirdPartyCookiesEnabled'
  | 'userAgent'
>

export interface WebViewProps extends PhoneSettings {
  /**
   * An address, or a page made from text. Where the text only fits the page of another address to its box, that address
   * is what a browser shows: its frames fit by themselves, and give our own pages no origin, which players need.
   */
  source: { uri: string } | { html: string; baseUrl?: string; framed?: string }
  style?: LibraryProps['style']
  /** Shows an activity indicator until the first page is there. */
  startInLoadingState?: boolean
  onLoadStart?: () => void
  /** Also follows an error. */
  onLoadEnd?: () => void
  onError?: (event: { nativeEvent: { description: string } }) => void
  /** An address that answers while the page can be reached: a browser hides whether a frame's page arrived. */
  probe?: string
  /** Gets the step back within the page while there is one. A browser's back button knows it by itself. */
  goBackRef?: RefObject<(() => void) | null>
  /** A text that the page posted with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (event: { nativeEvent: { data: string } }) => void
  /** Scripts run in a browser only in pages made from text: it lets nobody into other sites' pages. */
  injectedJavaScript?: string
  injectedJavaScriptBeforeContentLoaded?: string
  /** False keeps the page from going there. A browser does not ask. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean
  /** The page leads to something else than a page: a telephone number, an app. A browser follows such links by itself. */
  onOutsideLink?: (address: string) => void
  /** The page's process is gone: Android's event, then iOS's. */
  onRenderProcessGone?: (event: { nativeEvent: { didCrash: boolean } }) => void
  onContentProcessDidTerminate?: (event: { nativeEvent: object }) => void
}

export type WebViewComponent = ComponentType<WebViewProps>
