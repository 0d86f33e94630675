import { StyleSheet, Text } from 'react-native'
import { colors } from '../theme/colors'
import { FONT_FAMILY } from '../theme/layoutTokens'

interface KestramoLogoProps {
  width?: number
  color?: string
}

const heading = { role: 'heading', 'aria-level': 2 } as const
const RATIO = 270 / 52

/** The premium section's wordmark: its name in the newspaper's display face, and the plus sign in gold. */
export const KestramoLogo = ({ width = 270, color = colors.white }: KestramoLogoProps) => (
  <Text
    {...heading}
    aria-label="Kestramo"
    allowFontScaling={false}
    numberOfLines={1}
    style={[styles.name, { color, width, height: width / RATIO, fontSize: width / 6.2, lineHeight: width / RATIO }]}
  >
    Kestramo<Text style={styles.plus}>+</Text>
  </Text>
)

const styles = StyleSheet.create({
  name: { fontFamily: FONT_FAMILY.display },
  plus: { color: colors.kestramo },
})
