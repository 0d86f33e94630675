import { ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native'
import type { AutorDePortada } from '@/domain/use-cases/portada'
import { Avatar } from '@/presentation/atoms/Avatar'
import { NotaLink } from '@/presentation/components/cards/NotaLink'
import { PLACEHOLDER_IMAGE } from '@/presentation/components/cards/placeholderImage'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  getAvatarSize,
  LINE_HEIGHT,
  scaleFontPair,
  SPACING,
} from '@/presentation/theme/layoutTokens'

interface OpinionAuthorsListProps {
  data: AutorDePortada[]
  header?: string
}

/** The faces behind the day's other opinion pieces; each leads to theirs. */
export function OpinionAuthorsList({ data, header }: OpinionAuthorsListProps) {
  const { width } = useWindowDimensions()
  const size = getAvatarSize(width, 'opinionAuthors')
  const type = scaleFontPair(FONT_SIZE.smLg, LINE_HEIGHT.tight, width)
  return (
    <>
      {!!header && (
        <Text {...heading(2)} style={[styles.header, scaleFontPair(FONT_SIZE.lg, LINE_HEIGHT.heading, width)]}>
          {header}
        </Text>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.strip, { paddingHorizontal: width * 0.08 - PADDING }]}
      >
        {data.map(({ notaId, nombre, imagen }) => (
          <NotaLink
            key={notaId}
            screen="NoteOpinionScreen"
            params={{ id: notaId }}
            style={({ pressed }) => [
              styles.author,
              { width: Math.max(size + 2 * PADDING, widthOfLongestWord(nombre, type.fontSize)) },
              pressed && { opacity: 0.7 },
            ]}
          >
            <Avatar source={imagen || PLACEHOLDER_IMAGE} size={size} style={styles.portrait} />
            <Text numberOfLines={3} style={[styles.name, type]}>
              {nombre || 'Autor desconocido'}
            </Text>
          </NotaLink>
        ))}
      </ScrollView>
    </>
  )
}

export default OpinionAuthorsList

/** Room beside a portrait. */
const PADDING = 14
/** Of a capital, in fractions of the type size: more than the letters of any name take. */
const LETTER_WIDTH = 0.65

/** A name may only break between its words. */
const widthOfLongestWord = (nombre: string, fontSize: number) =>
  Math.max(...nombre.split(/\s+/).map((word) => word.length)) * LETTER_WIDTH * fontSize

const styles = StyleSheet.create({
  header: { marginTop: SPACING.xxl, marginHorizontal: '8%', color: colors.black, fontFamily: FONT_FAMILY.display },
  strip: { paddingVertical: SPACING.lg },
  author: { alignItems: 'center', gap: SPACING.xsLg },
  portrait: { borderWidth: BORDER_WIDTH.thin, borderColor: colors.azulTrevandal },
  name: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.medium, textAlign: 'center' },
})
