import { StyleSheet } from 'react-native'
import { rememberLast } from '@/presentation/components/rememberLast'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, ELLIPSIS_ROOM, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { createType } from '@/presentation/theme/useType'

export const createHeroPodcastShowStyles = rememberLast((width: number, height: number, multiplier: number = 1) => {
  const type = createType(width, multiplier)
  const text = { maxWidth: 640, fontFamily: FONT_FAMILY.regular, color: colors.white, textAlign: 'center' } as const
  return StyleSheet.create({
    card: {
      minHeight: height / 2,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SPACING.sm,
      paddingVertical: SPACING.xxl,
      paddingHorizontal: SPACING.lg,
      backgroundColor: colors.black,
    },
    open: { minHeight: 0 },
    avatar: { borderWidth: BORDER_WIDTH.thick, borderColor: colors.white, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)' },
    title: { ...type(FONT_SIZE.xxxl, 1.2), color: colors.white, textAlign: 'center' },
    genre: { ...text, ...type(FONT_SIZE.sm) },
    description: { ...text, ...ELLIPSIS_ROOM, ...type(FONT_SIZE.md, 1.5) },
    pill: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SPACING.xs,
      paddingHorizontal: SPACING.lg,
      borderRadius: 24,
    },
    play: { borderWidth: BORDER_WIDTH.thin, borderColor: colors.blanco80, backgroundColor: colors.overlayWhite20 },
    dimmed: { opacity: 0.6 },
    label: { fontFamily: FONT_FAMILY.bold, ...type(FONT_SIZE.md), color: colors.white },
  })
})
