import type { ReactNode } from 'react'
import { StyleSheet, Text, useWindowDimensions, type StyleProp, type TextStyle } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { colors } from '../theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, scaleFont } from '../theme/layoutTokens'

/** The line under a headline, at the reader's text size. */
export function Subtitle({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const size = {
    fontSize: scaleFont(FONT_SIZE.md, width) * multiplier,
    lineHeight: scaleFont(LINE_HEIGHT.relaxed, width) * multiplier,
  }
  return <Text style={[styles.subtitle, size, style]}> {children}</Text>
}

const styles = StyleSheet.create({
  subtitle: { color: colors.gris50, fontFamily: FONT_FAMILY.bold },
})
