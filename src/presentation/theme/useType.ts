import { useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { scaleFont } from './layoutTokens'

/** Fits type to a window and to a reader's text size: `type(FONT_SIZE.md)`. Lines are a factor of the size. */
export const createType =
  (width: number, multiplier = 1) =>
  (size: number, line = 1.3) => {
    const fontSize = scaleFont(size, width) * multiplier
    return { fontSize, lineHeight: Math.round(fontSize * line) }
  }

export function useType() {
  const { width } = useWindowDimensions()
  return createType(width, useFontSizeStore(selectFontSizeMultiplier))
}
