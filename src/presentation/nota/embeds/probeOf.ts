import type { WebViewProps } from '@/platform/webView/types'
import { isHostOf, type EmbedService } from '@/shared/config/embedHosts'

/** Files that each service offers to every website, and so answers to ours. */
const PROBES: [EmbedService, string][] = [
  ['youtube', 'https://www.youtube.com/iframe_api'],
  ['spotify', 'https://open.spotify.com/embed/iframe-api/v1'],
  ['facebook', 'https://connect.facebook.net/es_LA/sdk.js'],
  ['x', 'https://platform.twitter.com/widgets.js'],
  ['instagram', 'https://www.instagram.com/embed.js'],
]

/** What answers while the service of a player or post can be reached. */
export function probeOf(source: WebViewProps['source']) {
  const address = 'uri' in source ? source.uri : source.framed
  return address && PROBES.find(([service]) => isHostOf(service, address))?.[1]
}
