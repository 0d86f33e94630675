import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { rememberLast } from '@/presentation/components/rememberLast'
import { BREAKPOINTS } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { LOOKS, type Look } from '@/presentation/theme/look'
import { SIDE_INSET } from '../html/htmlStyles'
import { scaledType } from '../scaledType'

export type RenderBloquesStyles = Record<
  'parrafo' | 'encabezado' | 'lista' | 'fila' | 'resto' | 'aparte' | 'imagen',
  ViewStyle
> &
  Record<'error' | 'caption' | 'subtitulo' | 'itemLista', TextStyle>

/** The blocks of an article's body. */
export const createBloqueStyles = rememberLast((look: Look, width: number, multiplier: number): RenderBloquesStyles => {
  const inset = width * SIDE_INSET
  // The text keeps its size on a tablet, where captions would outgrow it.
  const captionWidth = Math.min(width, BREAKPOINTS.PHONE_MAX)
  return StyleSheet.create({
    parrafo: { marginBottom: SPACING.smMd },
    encabezado: { marginBottom: 18 },
    lista: { width: '100%', marginBottom: SPACING.lg },
    fila: { flexDirection: 'row', paddingRight: inset },
    resto: { flex: 1 },
    aparte: { marginVertical: inset },
    error: {
      ...scaledType(FONT_SIZE.sm, LINE_HEIGHT.tight, width, multiplier),
      fontFamily: FONT_FAMILY.regular,
      color: colors.danger,
      marginHorizontal: inset,
    },
    imagen: { marginHorizontal: SPACING.lg, marginBottom: SPACING.smMd },
    caption: {
      ...scaledType(FONT_SIZE.sm, LINE_HEIGHT.tight, captionWidth, multiplier),
      fontFamily: FONT_FAMILY.regular,
      ...(look.isDark
        ? { color: look.text, marginHorizontal: inset, marginVertical: width * 0.03 }
        : { color: colors.gris50, marginTop: SPACING.xs, marginBottom: SPACING.xsLg }),
    },
    subtitulo: {
      ...scaledType(FONT_SIZE.xlAlt, LINE_HEIGHT.headingMd, width, multiplier),
      fontFamily: FONT_FAMILY.bold,
      color: look.text,
      marginTop: look.isDark ? SPACING.smMd : SPACING.xsLg,
      paddingLeft: inset,
      paddingRight: width * 0.08,
    },
    itemLista: {
      ...scaledType(FONT_SIZE.md, LINE_HEIGHT.heading, width, multiplier),
      fontFamily: FONT_FAMILY.medium,
      color: look.label,
      marginLeft: width * 0.12,
      marginBottom: SPACING.xs,
    },
  })
})

export const createRenderBloquesStyles = (width: number, multiplier = 1) =>
  createBloqueStyles(LOOKS.default, width, multiplier)

export const createKestramoRenderBloquesStyles = (width: number, multiplier = 1) =>
  createBloqueStyles(LOOKS.kestramo, width, multiplier)
