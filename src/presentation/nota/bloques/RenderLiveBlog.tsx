import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import type { BloqueTiempo } from '@/domain/entities/notaDetail'
import { heading } from '@/presentation/components/heading'
import { ClockIcon } from '@/presentation/icons/ClockIcon'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LETTER_SPACING,
  LINE_HEIGHT,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { LookProvider } from '@/presentation/theme/look'
import { HtmlFormat } from '../html/HtmlFormat'
import { SIDE_INSET } from '../html/htmlStyles'
import { scaledType } from '../scaledType'

interface RenderLiveBlogProps {
  bloque: BloqueTiempo
  fontSizeMultiplier?: number
}

const ICON_SIZE = 12

/** "1:07 PM", by the reader's own clock. */
function timeOf(timestamp: number) {
  const date = new Date(timestamp)
  const hours = date.getHours()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  return `${hours % 12 || 12}:${minutes} ${hours >= 12 ? 'PM' : 'AM'}`
}

/** One entry of a live article. */
export function RenderLiveBlog({ bloque, fontSizeMultiplier = 1 }: RenderLiveBlogProps) {
  const { width } = useWindowDimensions()
  const styles = createRenderLiveBlogStyles(width, fontSizeMultiplier)
  return (
    // Light also on the premium section's dark ground.
    <LookProvider>
      <View style={styles.entrada}>
        <View style={styles.cabecera}>
          {bloque.seccion && <Text style={styles.seccion}>{bloque.seccion}</Text>}
          <ClockIcon width={ICON_SIZE} height={ICON_SIZE} color={colors.gris50} />
          <Text style={styles.hora}>{timeOf(bloque.timestamp)}</Text>
        </View>
        {bloque.titulo && (
          <Text {...heading(2)} style={styles.titulo}>
            {bloque.titulo}
          </Text>
        )}
        <HtmlFormat html={bloque.contenido} contentWidth={width * 0.8} flush />
        <View style={styles.linea} />
      </View>
    </LookProvider>
  )
}

export function createRenderLiveBlogStyles(width: number, multiplier = 1) {
  const small = scaledType(FONT_SIZE.caption, LINE_HEIGHT.caption, width, multiplier)
  return StyleSheet.create({
    entrada: { paddingHorizontal: width * SIDE_INSET, paddingTop: SPACING.xs, backgroundColor: colors.white },
    cabecera: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xsLg,
      width: width * 0.8,
      marginBottom: SPACING.xxs,
    },
    seccion: {
      ...small,
      fontFamily: FONT_FAMILY.bold,
      letterSpacing: LETTER_SPACING.uppercase,
      textTransform: 'uppercase',
      color: colors.azulOscuro,
    },
    hora: { ...small, fontFamily: FONT_FAMILY.medium, color: colors.gris50 },
    titulo: {
      ...scaledType(FONT_SIZE.md, LINE_HEIGHT.heading, width, multiplier),
      fontFamily: FONT_FAMILY.bold,
      color: colors.gris80,
      width: width * 0.8,
      marginBottom: SPACING.xs,
    },
    linea: { height: BORDER_WIDTH.thin, marginVertical: SPACING.sm, backgroundColor: colors.azulTrevandal },
  })
}
