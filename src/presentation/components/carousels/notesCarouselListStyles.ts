import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { inLooks } from '@/presentation/theme/look'
import titleStyles from '@/presentation/theme/titleStyles'

export const sheets = inLooks((look) =>
  StyleSheet.create({
    title: { ...titleStyles.sectionTitle, color: look.text },
    // The title's margin less that of the first card, so that both begin on one line.
    wrapper: { marginLeft: '4%', marginBottom: SPACING.xxl },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.md, marginTop: SPACING.lg },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: look.isDark ? look.text : colors.grisbase },
    activeDot: { backgroundColor: look.accent },
  }),
)

export const { kestramoStyles } = sheets
export default sheets.styles
