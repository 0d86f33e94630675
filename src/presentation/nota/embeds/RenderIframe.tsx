import { useWindowDimensions } from 'react-native'
import { EmbedFrame } from './EmbedFrame'
import { framePage } from './framePage'
import { frameSize } from './frameSize'
import { pageAddress } from './pageText'
import type { EmbedProps } from './types'

/** A page of another site inside an article. */
export function RenderIframe({ element }: EmbedProps) {
  const { width: windowWidth } = useWindowDimensions()
  const size = frameSize(element, windowWidth)
  const address = pageAddress(element.attributes.src)
  return (
    <EmbedFrame
      name="RenderIframe"
      logTag="WebView"
      label={element.attributes.title || 'Contenido de otro sitio'}
      style={size}
      source={{ framed: address, html: framePage({ address, frame: 'allowfullscreen' }) }}
      scalesPageToFit
    />
  )
}
