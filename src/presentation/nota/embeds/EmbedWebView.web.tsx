import { useEffect, useEffectEvent } from 'react'
import { WebView } from '@/platform/webView'
import type { WebViewComponent } from '@/platform/webView/types'
import { isHostOf, type EmbedService } from '@/shared/config/embedHosts'

/** Files that each service offers to every website, and so answers to ours. */
const PROBES: [EmbedService, string][] = [
  ['youtube', 'https://www.youtube.com/iframe_api'],
  ['spotify', 'https://open.spotify.com/embed/iframe-api/v1'],
  ['facebook', 'https://connect.facebook.net/es_LA/sdk.js'],
  ['x', 'https://platform.twitter.com/widgets.js'],
  ['instagram', 'https://www.instagram.com/embed.js'],
]

/** A browser hides whether a frame's page arrived. So its service is asked for something else. */
export const EmbedWebView: WebViewComponent = (props) => {
  const address = 'uri' in props.source ? props.source.uri : ''
  const [, probe] = PROBES.find(([service]) => isHostOf(service, address)) ?? []
  const fail = useEffectEvent((error: unknown) => props.onError?.({ nativeEvent: { description: String(error) } }))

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

  return <WebView {...props} />
}
