import { useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { scaleFont } from './layoutTokens'

/** Fits type to the window and to the reader's text size: `type(FONT_SIZE.md)`. Lines are a factor of the size. */
export function useType() {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  return (size: number, line = 1.3) => {
    const fontSize = scaleFont(size, width) * multiplier
    return { fontSize, lineHeight: Math.round(fontSize * line) }
  }
}
