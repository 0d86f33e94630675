import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { useTextFit } from '@/platform/textFit'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'

interface TeamCodeLabelProps {
  code: string
  name: string
  style?: StyleProp<TextStyle>
}

/** A team's name, or its code where the name is too long. */
export function TeamCodeLabel({ code, name, style }: TeamCodeLabelProps) {
  const { isTablet } = useDeviceCategory()
  const { fits, textProps } = useTextFit(name)
  const size = { fontSize: isTablet ? FONT_SIZE.sm : FONT_SIZE.caption }

  if (!name) {
    return (
      <Text maxFontSizeMultiplier={1.2} style={[styles.code, size, style]}>
        {code}
      </Text>
    )
  }
  return (
    <Text
      {...(fits ? textProps : { numberOfLines: 1 })}
      maxFontSizeMultiplier={1.2}
      aria-label={name}
      style={[styles.name, size, style]}
    >
      {fits ? name : code}
    </Text>
  )
}

const styles = StyleSheet.create({
  name: { color: colors.gris90, fontFamily: FONT_FAMILY.medium },
  code: { color: colors.gris90, fontFamily: FONT_FAMILY.bold, letterSpacing: LETTER_SPACING.uppercase },
})
