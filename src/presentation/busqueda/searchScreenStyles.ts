import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

export const createSearchScreenStyles = () =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.white },
    // The last search's results, while the next one runs.
    outdated: { opacity: 0.4 },
    searching: { marginTop: SPACING.xl },
    empty: {
      marginTop: SPACING.xl,
      paddingHorizontal: SPACING.md,
      color: colors.textSecondary,
      fontFamily: FONT_FAMILY.medium,
      fontSize: FONT_SIZE.md,
      textAlign: 'center',
    },
  })
