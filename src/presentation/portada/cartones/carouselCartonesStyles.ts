import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { getResponsiveCarouselSizes } from '@/shared/utils/dimensions/layoutSizes'
import { rememberLast } from '@/presentation/components/rememberLast'

export const createCarouselCartonesHomeStyles = rememberLast((width: number) =>
  StyleSheet.create({
    slide: { width: getResponsiveCarouselSizes(width).cardW, alignSelf: 'center' },
    dots: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignSelf: 'center',
      justifyContent: 'center',
      width: width * 0.8,
      marginTop: SPACING.xs,
      marginBottom: 10,
    },
    dot: { width: 12, height: 12, margin: 5, borderRadius: 6, backgroundColor: colors.gris50 },
    activeDot: { backgroundColor: colors.white },
  }),
)
