import { scaleFontPair } from '@/presentation/theme/layoutTokens'

/** A type size and its line height, fitted to the window and to the reader's text size. */
export function scaledType(fontSize: number, lineHeight: number, width: number, multiplier: number) {
  const type = scaleFontPair(fontSize, lineHeight, width)
  return { fontSize: type.fontSize * multiplier, lineHeight: Math.round(type.lineHeight * multiplier) }
}
