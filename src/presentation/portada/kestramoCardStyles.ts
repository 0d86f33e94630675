import { StyleSheet } from 'react-native'
import cardContainer from '@/presentation/atoms/CardContainer'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  IMAGE_RATIOS,
  RADIUS,
  scaleFont,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { getResponsiveCollectionCardSizes } from '@/shared/utils/dimensions/layoutSizes'
import { rememberLast } from '../components/rememberLast'

export const HEADLINE_LINES = 4

export const kestramoStaticStyles = StyleSheet.create({
  texts: { paddingTop: 14, paddingBottom: SPACING.sm, paddingHorizontal: SPACING.lg },
  sectionRow: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, marginBottom: SPACING.sm },
})

/** A card of the premium section's strip, on a device of this size. */
export const createKestramoCardDynamicStyles = rememberLast((width: number, height: number) =>
  StyleSheet.create({
    card: {
      ...cardContainer,
      width: getResponsiveCollectionCardSizes(width, height).cardW,
      marginVertical: SPACING.xs,
      borderWidth: BORDER_WIDTH.medium,
      borderBottomWidth: BORDER_WIDTH.hairline,
      borderColor: colors.white,
      borderRadius: RADIUS.sm,
      backgroundColor: colors.black,
    },
    section: { color: colors.white, fontFamily: FONT_FAMILY.medium, fontSize: scaleFont(FONT_SIZE.lg, width) },
    headline: {
      marginBottom: SPACING.xs,
      color: colors.white,
      fontFamily: FONT_FAMILY.medium,
      fontSize: scaleFont(FONT_SIZE.xl, width),
    },
    picture: {
      width: '100%',
      aspectRatio: IMAGE_RATIOS.hero,
      borderBottomLeftRadius: RADIUS.sm,
      borderBottomRightRadius: RADIUS.sm,
    },
  }),
)
