import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text, useWindowDimensions, View, type TextStyle } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { Avatar } from '@/presentation/atoms/Avatar'
import MetadataInfo from '@/presentation/atoms/MetadataInfo'
import { heading } from '@/presentation/components/heading'
import { colors, overlay } from '@/presentation/theme/colors'
import { FONT_FAMILY, scaleFont, SPACING } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'
import { ACROSS, portraitOf } from './AuthorHero'
import { useAutorNavigation } from './useAutorNavigation'

const PORTRAIT = 150
const HEIGHT_RATIO = 0.8

const KESTRAMO = [colors.oscuroMain, colors.kestramoBg, colors.oscuroMain] as const

interface HeroOpinionAuthorProps {
  /** The section's name, unless it is the author's. */
  secction?: string
  authorName: string
  authorAvatar: string
  headline: string
  timestamp: string
  subtitle: string
  opinionColumna: string
  authorSlug: string
  authorIdAutor: string
  /** The reader's text size, unless told. */
  fontSizeMultiplier?: number
  /** Another look than that of the place. */
  variant?: 'default' | 'Kestramo'
}

/** Opens an opinion piece with the one who holds it: portrait, name and column over headline and summary. */
export function HeroOpinionAuthor(props: HeroOpinionAuthorProps) {
  const { secction, authorName, authorAvatar, headline, timestamp, subtitle, opinionColumna } = props
  const { authorSlug, authorIdAutor, fontSizeMultiplier, variant } = props
  const { width, height } = useWindowDimensions()
  const ownMultiplier = useFontSizeStore(selectFontSizeMultiplier)
  const multiplier = fontSizeMultiplier ?? ownMultiplier
  const look = useLook()
  const isDark = variant ? variant === 'Kestramo' : look.isDark
  const { openAutor, loading } = useAutorNavigation()

  const type = (fontSize: number, lineHeight: number): TextStyle => ({
    fontSize: scaleFont(fontSize, width) * multiplier,
    lineHeight: scaleFont(lineHeight, width) * multiplier,
  })
  return (
    <LinearGradient
      {...ACROSS}
      colors={isDark ? KESTRAMO : overlay.opinion}
      style={[styles.hero, { minHeight: height * HEIGHT_RATIO, paddingTop: height * 0.08 }]}
    >
      <Pressable
        role="button"
        aria-label={`Ver perfil de ${authorName}`}
        accessibilityHint={`${authorSlug ? 'Cargar perfil completo' : 'Navegar al perfil'} del columnista`}
        disabled={loading}
        onPress={() =>
          void openAutor({
            slug: authorSlug,
            nombre: authorName,
            idAutor: authorIdAutor,
            imagen: authorAvatar,
            perfil: opinionColumna,
          })
        }
        style={({ pressed }) => [styles.author, pressed && { opacity: 0.8 }, loading && { opacity: 0.6 }]}
      >
        <Avatar source={portraitOf(authorAvatar)} size={PORTRAIT} style={styles.portrait} />
        {authorName !== '' && <Text style={[styles.name, type(18, 21)]}>{authorName}</Text>}
        {opinionColumna !== '' && <Text style={[styles.column, type(18, 24)]}>{opinionColumna.toUpperCase()}</Text>}
      </Pressable>
      {!!secction && <Text style={[styles.section, type(14, 18)]}>{secction.toUpperCase()}</Text>}
      <Text {...heading(1)} style={[styles.headline, { width: width * 0.8 }, type(24, 28)]}>
        {headline}
      </Text>
      {subtitle !== '' && (
        <Text style={[styles.summary, { marginVertical: height * 0.04 }, type(16, 24)]}>{subtitle}</Text>
      )}
      <View style={styles.date}>
        <MetadataInfo hide displayDate={timestamp} styleText={styles.dateText} relojColorOverride={colors.white} />
      </View>
    </LinearGradient>
  )
}

const centred = { color: colors.white, textAlign: 'center' } as const

const styles = StyleSheet.create({
  hero: { alignItems: 'center', paddingBottom: 48, paddingHorizontal: 20 },
  author: { alignItems: 'center' },
  portrait: { marginBottom: SPACING.lg, borderWidth: 2, borderColor: colors.white },
  name: { ...centred, color: colors.tituloOpinion, fontFamily: FONT_FAMILY.bold },
  column: { ...centred, marginTop: SPACING.xs, fontFamily: FONT_FAMILY.bold },
  section: { ...centred, marginTop: SPACING.sm, fontFamily: FONT_FAMILY.regular },
  headline: { ...centred, marginTop: SPACING.lg, fontFamily: FONT_FAMILY.display },
  summary: { ...centred, maxWidth: 600, fontFamily: FONT_FAMILY.medium },
  date: { marginTop: SPACING.md },
  dateText: { color: colors.white },
})
