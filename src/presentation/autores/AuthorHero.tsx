import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { Avatar } from '@/presentation/atoms/Avatar'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'
import { heading } from '@/presentation/components/heading'
import { colors, overlay } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'

interface AuthorHeroProps {
  authorName: string
  authorAvatar: string
  isColumnist: boolean
}

const HEIGHT_RATIO = 0.4
const PORTRAIT = 120
const NAME_SIZE = 24

const PLAIN = [colors.azulTrevandal, colors.azulTrevandal, colors.azulTrevandal] as const
export const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 }, locations: [0, 0.5, 1] as const }

/** Profiles may name a picture that is no address. */
export const portraitOf = (address?: string) => (address?.startsWith('http') ? address : PLACEHOLDER_IMAGE)

/** Who the page is about. */
export function AuthorHero({ authorName, authorAvatar, isColumnist }: AuthorHeroProps) {
  const { width, height } = useWindowDimensions()
  const fontSize = scaleFont(NAME_SIZE, width) * useFontSizeStore(selectFontSizeMultiplier)
  return (
    <LinearGradient
      {...ACROSS}
      colors={isColumnist ? overlay.opinion : PLAIN}
      style={[styles.hero, { minHeight: height * HEIGHT_RATIO }]}
    >
      <Avatar source={portraitOf(authorAvatar)} size={PORTRAIT} style={styles.portrait} />
      <Text {...heading(1)} style={[styles.name, { fontSize, lineHeight: fontSize * 1.25 }]}>
        {authorName}
      </Text>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    paddingTop: SPACING.xxxl + 44,
    paddingBottom: SPACING.xxxl,
    paddingHorizontal: 20,
  },
  portrait: {
    marginBottom: SPACING.xxxl,
    borderWidth: 2,
    borderColor: colors.white,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.3)',
  },
  name: { color: colors.white, fontFamily: FONT_FAMILY.display, fontSize: FONT_SIZE.xxl, textAlign: 'center' },
})
