import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'
import titleStyles from '@/presentation/theme/titleStyles'

const light = {
  title: titleStyles.sectionTitle,
  // The title's margin less that of the first card, so that both begin on one line.
  wrapper: { marginLeft: '4%', marginBottom: SPACING.xxl },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.md, marginTop: SPACING.lg },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.grisbase },
  activeDot: { backgroundColor: colors.azulTrevandal },
} as const

const styles = StyleSheet.create(light)

export const kestramoStyles = StyleSheet.create({
  ...light,
  title: { ...light.title, color: colors.white },
  dot: { ...light.dot, backgroundColor: colors.white },
  activeDot: { backgroundColor: colors.kestramo },
})

export default styles
