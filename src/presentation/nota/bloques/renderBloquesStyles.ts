import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { BREAKPOINTS } from '@/presentation/theme/breakpoints'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { SIDE_INSET } from '../html/htmlStyles'
import { scaledType } from '../scaledType'

export type RenderBloquesStyles = Record<
  'parrafo' | 'encabezado' | 'lista' | 'fila' | 'resto' | 'aparte' | 'imagen',
  ViewStyle
> &
  Record<'error' | 'caption' | 'subtitulo' | 'itemLista', TextStyle>

/** The blocks of an article's body. */
export function createRenderBloquesStyles(width: number, multiplier = 1): RenderBloquesStyles {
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
      color: colors.gris50,
      marginTop: SPACING.xs,
      marginBottom: SPACING.xsLg,
    },
    subtitulo: {
      ...scaledType(FONT_SIZE.xlAlt, LINE_HEIGHT.headingMd, width, multiplier),
      fontFamily: FONT_FAMILY.bold,
      color: colors.black,
      marginTop: SPACING.xsLg,
      paddingLeft: inset,
      paddingRight: width * 0.08,
    },
    itemLista: {
      ...scaledType(FONT_SIZE.md, LINE_HEIGHT.heading, width, multiplier),
      fontFamily: FONT_FAMILY.medium,
      color: colors.azulTrevandal,
      marginLeft: width * 0.12,
      marginBottom: SPACING.xs,
    },
  })
}

/** The same on the premium section's dark ground. */
export function createKestramoRenderBloquesStyles(width: number, multiplier = 1): RenderBloquesStyles {
  const styles = createRenderBloquesStyles(width, multiplier)
  return {
    ...styles,
    caption: {
      ...styles.caption,
      color: colors.white,
      marginHorizontal: width * SIDE_INSET,
      marginVertical: width * 0.03,
    },
    subtitulo: { ...styles.subtitulo, color: colors.white, marginTop: SPACING.smMd },
    itemLista: { ...styles.itemLista, color: colors.white },
  }
}
