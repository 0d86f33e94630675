import { WebView as SystemWebView } from 'react-native-webview'
import type { WebViewComponent } from './types'

export const WebView: WebViewComponent = SystemWebView
