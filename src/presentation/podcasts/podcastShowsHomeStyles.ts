import { StyleSheet } from 'react-native'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SCREEN_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { createType } from '@/presentation/theme/useType'

export const createPodcastShowsHomeStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const type = createType(width, multiplier)
  return StyleSheet.create({
    container: { paddingHorizontal: width * SCREEN_SPACING.sectionHorizontalPaddingRatio },
    heading: {
      marginVertical: SPACING.lg,
      fontFamily: FONT_FAMILY.bold,
      ...type(FONT_SIZE.xlAlt),
      color: colors.black,
    },
    grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACING.lg },
    show: { width: '47%', gap: SPACING.xxs },
    pressed: { opacity: 0.7 },
    cover: { width: '100%', height: 0.18 * height, borderRadius: RADIUS.sm, backgroundColor: colors.grisbase },
    title: { fontFamily: FONT_FAMILY.medium, ...type(FONT_SIZE.sm), color: colors.black },
    genre: { fontFamily: FONT_FAMILY.regular, ...type(FONT_SIZE.caption), color: colors.gris60 },
  })
})
