import { useWindowDimensions } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { buildYouTubeEmbedUrl, extractYouTubeId } from '@/shared/utils/youtube'
import { EmbedFrame } from './EmbedFrame'
import { framePage } from './framePage'
import { frameSize } from './frameSize'
import { pageAddress } from './pageText'
import type { EmbedProps } from './types'

const FRAME =
  'title="YouTube video" allowfullscreen referrerpolicy="strict-origin-when-cross-origin" ' +
  'allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture; web-share"'

export function RenderIframeYouTube({ element }: EmbedProps) {
  const { width: windowWidth } = useWindowDimensions()
  const { src, title } = element.attributes
  if (!src) return null

  const id = extractYouTubeId(src)
  const address = id ? buildYouTubeEmbedUrl(id) : pageAddress(src)
  const size = frameSize(element, windowWidth)
  const html = framePage({
    address,
    frame: FRAME,
    viewport: ', maximum-scale=1',
    background: colors.black,
  })
  return (
    <EmbedFrame
      name="RenderIframeYouTube"
      logTag="WebView YouTube"
      label={title || 'Video de YouTube'}
      style={size}
      // The player refuses pages without an address, and compares theirs with the one it was told.
      source={{ framed: address, html, baseUrl: WEBSITE_ORIGIN }}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction
    />
  )
}
