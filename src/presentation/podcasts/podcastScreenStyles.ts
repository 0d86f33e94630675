import { StyleSheet } from 'react-native'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createType } from '@/presentation/theme/useType'

export const createPodcastScreenStyles = rememberLast((width: number, multiplier: number = 1) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    content: { paddingBottom: 100 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xs,
      padding: SPACING.lg,
      paddingBottom: SPACING.xs,
    },
    title: { fontFamily: FONT_FAMILY.display, ...createType(width, multiplier)(FONT_SIZE.xxl), color: colors.black },
  }),
)
