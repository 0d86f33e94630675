import type { TextStyle } from 'react-native'
import type { TagStyles } from '@/presentation/components/html/Html'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import type { Look } from '@/presentation/theme/look'
import { scaleTextStyle } from '@/presentation/theme/textScale'

/** The share of the width that stays free at each side of an article's text. */
export const SIDE_INSET = 0.06

const heading = (fontSize: number, space: number): TextStyle => ({
  fontFamily: FONT_FAMILY.bold,
  fontSize,
  marginTop: space,
  marginBottom: space,
})

const list: TextStyle = { marginBottom: SPACING.sm, paddingLeft: SPACING.lg }

const TAG_STYLES: TagStyles = {
  body: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.lg, lineHeight: LINE_HEIGHT.headingMd },
  b: { fontFamily: FONT_FAMILY.bold },
  h1: heading(FONT_SIZE.xxl, 16),
  h2: heading(FONT_SIZE.xl, 12),
  h3: heading(FONT_SIZE.lg, 10),
  h4: heading(FONT_SIZE.md, 8),
  p: { marginBottom: SPACING.sm },
  ul: list,
  ol: list,
  li: { marginBottom: SPACING.xxsLg },
}

/** How an article's text looks at the reader's text size. Paragraphs and lists keep the line height of the whole. */
export function createHtmlStyles(look: Look, multiplier: number): TagStyles {
  const scaled = Object.entries(TAG_STYLES).map(([tag, style]) => [tag, scaleTextStyle(style, multiplier)])
  const { body, ...tags } = Object.fromEntries(scaled) as TagStyles
  return {
    ...tags,
    body: { ...body, color: look.text },
    a: {
      fontFamily: FONT_FAMILY.bold,
      color: look.accent,
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
    },
  }
}
