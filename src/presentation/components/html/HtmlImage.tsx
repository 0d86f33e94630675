import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { processUrlForNavigation } from '@/presentation/navigation/specialNavigationHandlers'
import { useImageRatio } from '../useImageRatio'
import type { HtmlElement } from './parseHtml'

interface HtmlImageProps {
  element: HtmlElement
  /** Said of a picture that comes without a description. */
  label?: string
  /** The room there is, in points. */
  width: number
}

/** Points, or a share of the room. */
const readLength = (text = '', room = NaN) => parseInt(text, 10) * (text.includes('%') ? room / 100 : 1)

/** How wide a picture stands: as the article says, but never wider than the room. */
export const pictureWidth = ({ attributes }: HtmlElement, room: number) =>
  Math.min(readLength(attributes.width, room) || room, room)

/** A picture inside a text, never wider than the text. */
export function HtmlImage({ element, label, width: room }: HtmlImageProps) {
  const { src: link = '', alt = label } = element.attributes
  const src = processUrlForNavigation(link)
  const width = readLength(element.attributes.width, room)
  const height = readLength(element.attributes.height)
  const { ratio, isSettled: _, ...events } = useImageRatio(src)
  // Tracking pixels are no pictures.
  if (!/^(https?:|data:image\/)/.test(src) || width === 1) return null

  const size = { width: pictureWidth(element, room), aspectRatio: (ratio ?? width / height) || 16 / 9 }
  return (
    <OptimizedImage
      {...events}
      source={src}
      contentFit="contain"
      style={[size, { alignSelf: 'center' }]}
      accessible={Boolean(alt)}
      accessibilityLabel={alt}
    />
  )
}
