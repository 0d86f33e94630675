export { WebView as EmbedWebView } from '@/platform/webView'
