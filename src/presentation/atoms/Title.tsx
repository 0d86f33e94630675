import { memo } from 'react'
import { StyleSheet, Text, useWindowDimensions, type TextProps } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, scaleFont } from '../theme/layoutTokens'

type TitleProps = Pick<
  TextProps,
  'children' | 'style' | 'numberOfLines' | 'ellipsizeMode' | 'adjustsFontSizeToFit' | 'minimumFontScale' | 'onLayout'
>

/** A headline, at the reader's text size. */
export const Title = memo(function Title({ style, ...props }: TitleProps) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const size = {
    fontSize: scaleFont(FONT_SIZE.lg, width) * multiplier,
    lineHeight: scaleFont(LINE_HEIGHT.subtitle, width) * multiplier,
  }
  return <Text {...props} style={[styles.title, size, style]} />
})

const styles = StyleSheet.create({
  title: { color: '#000', fontFamily: FONT_FAMILY.display, flexShrink: 1 },
})
