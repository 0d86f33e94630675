import type { DimensionValue } from 'react-native'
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

/** A picture inside a text, never wider than the text. */
export function HtmlImage({ element, label, width: room }: HtmlImageProps) {
  const { src: link = '', alt = label } = element.attributes
  const src = processUrlForNavigation(link)
  const width = parseInt(element.attributes.width ?? '', 10)
  const height = parseInt(element.attributes.height ?? '', 10)
  const { ratio, isSettled: _, ...events } = useImageRatio(src)
  // Tracking pixels are no pictures.
  if (!/^(https?:|data:image\/)/.test(src) || width === 1) return null

  const size: { width: DimensionValue; aspectRatio: number } = {
    width: width ? Math.min(width, room) : room,
    aspectRatio: (ratio ?? width / height) || 16 / 9,
  }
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
