import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { buildPage } from './buildPage'
import type { WebViewComponent } from './types'

const SANDBOX =
  'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation allow-downloads'

/**
 * With its own origin a page can reach whatever that origin stores. Ours stores the reader's session, so a page from
 * our server or made from text gets none; other sites need theirs to work.
 */
const sandboxFor = (address: URL | null) =>
  address && address.origin !== location.origin ? `${SANDBOX} allow-same-origin` : SANDBOX

function parseAddress(text: string) {
  const address = URL.canParse(text) ? new URL(text) : null
  return address && /^https?:$/.test(address.protocol) ? address : null
}

export const WebView: WebViewComponent = ({
  source: given,
  probe,
  style,
  startInLoadingState,
  injectedJavaScript,
  injectedJavaScriptBeforeContentLoaded,
  ...handlers
}) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoaded, setIsLoaded] = useState(false)
  const source = 'html' in given && given.framed ? { uri: given.framed } : given
  const content = 'html' in source ? source.html : source.uri
  const address = 'html' in source ? null : parseAddress(source.uri)
  const isRefused = !('html' in source) && !address

  const start = useEffectEvent(() => {
    handlers.onLoadStart?.()
    if (!isRefused) return
    handlers.onError?.({ nativeEvent: { description: `No se puede mostrar ${content}` } })
    handlers.onLoadEnd?.()
  })
  useEffect(() => start(), [content])

  const fail = useEffectEvent((error: unknown) => handlers.onError?.({ nativeEvent: { description: String(error) } }))
  useEffect(() => {
    if (!probe) return
    const request = new AbortController()
    fetch(probe, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal: request.signal }).catch(
      (error: unknown) => {
        if (!request.signal.aborted) fail(error)
      },
    )
    return () => request.abort()
  }, [probe])

  const relay = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    const isOurs = sender !== null && sender === frame.current?.contentWindow
    if (isOurs && typeof data === 'string') handlers.onMessage?.({ nativeEvent: { data } })
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => relay(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  if (isRefused) return <View style={style} />
  return (
    <View style={[styles.fill, style]}>
      <iframe
        // The sandbox of a page that is already shown cannot be changed, so another address gets another frame.
        key={address?.href}
        ref={frame}
        title={address?.hostname ?? 'Contenido'}
        sandbox={sandboxFor(address)}
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
        src={address?.href}
        srcDoc={
          'html' in source
            ? buildPage({ ...source, before: injectedJavaScriptBeforeContentLoaded, after: injectedJavaScript })
            : undefined
        }
        style={{ width: '100%', height: '100%', border: 0 }}
        onLoad={() => {
          setIsLoaded(true)
          handlers.onLoadEnd?.()
        }}
      />
      {startInLoadingState && !isLoaded && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
