import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { USER_FONT_SIZE_MULTIPLIERS, USER_LINE_HEIGHT_MULTIPLIERS } from '@/shared/config/textSize'

/** Of a list of styles no size is taken: it stays as it is. */
function toRecord(style: StyleProp<TextStyle>): TextStyle | undefined {
  const record = typeof style === 'number' ? StyleSheet.flatten(style) : style
  return record && typeof record === 'object' ? (record as TextStyle) : undefined
}

function lineHeightFactor(multiplier: number) {
  if (multiplier <= USER_FONT_SIZE_MULTIPLIERS.small) return USER_LINE_HEIGHT_MULTIPLIERS.small
  if (multiplier <= USER_FONT_SIZE_MULTIPLIERS.normal) return USER_LINE_HEIGHT_MULTIPLIERS.normal
  return USER_LINE_HEIGHT_MULTIPLIERS.large
}

/** The style at the reader's text size; a style without a type size comes back as it is. */
export function scaleTextStyle(style: StyleProp<TextStyle>, multiplier: number): TextStyle {
  const record = toRecord(style)
  if (!record) return {}
  if (typeof record.fontSize !== 'number' || !record.fontSize) return record

  const fontSize = record.fontSize * multiplier
  return { ...record, fontSize, lineHeight: Math.round(fontSize * lineHeightFactor(multiplier)) }
}

export function getFontSize(style: StyleProp<TextStyle>, fallback = 14): number {
  const fontSize = toRecord(style)?.fontSize
  return typeof fontSize === 'number' ? fontSize : fallback
}

export function createScaledStyle(
  style: StyleProp<TextStyle>,
  multiplier: number,
  overrides: TextStyle = {},
): TextStyle {
  return { ...scaleTextStyle(style, multiplier), ...overrides }
}
