import { useWindowDimensions } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { EmbedFrame } from './EmbedFrame'
import { framePage } from './framePage'
import { pageAddress } from './pageText'
import type { EmbedProps } from './types'

const MAX_WIDTH = 320
const HEIGHT = 300

export function RenderIframeSpotify({ element }: EmbedProps) {
  const width = Math.min(MAX_WIDTH, useWindowDimensions().width)
  const address = pageAddress(element.attributes.src)
  return (
    <EmbedFrame
      name="RenderIframeSpotify"
      logTag="WebView Spotify"
      label={element.attributes.title || 'Reproductor de Spotify'}
      style={{ width, height: HEIGHT, backgroundColor: colors.transparent }}
      source={{ framed: address, html: framePage({ address, frame: 'allow="encrypted-media"' }) }}
      scalesPageToFit
    />
  )
}
