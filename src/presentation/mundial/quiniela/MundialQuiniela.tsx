import { StyleSheet, Text } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

export default function MundialQuiniela() {
  return <Text style={styles.text}>Quiniela</Text>
}

const styles = StyleSheet.create({
  text: {
    padding: SPACING.xl,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    textAlign: 'center',
  },
})
