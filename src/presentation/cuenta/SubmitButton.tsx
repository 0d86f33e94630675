import { ActivityIndicator, Pressable, Text, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { loginScreenStyles as styles } from './loginScreenStyles'

interface SubmitButtonProps extends Pick<PressableProps, 'aria-label' | 'accessibilityHint'> {
  label: string
  onPress: () => void
  isBusy: boolean
  /** Said in place of the label while the answer is on its way. */
  busyLabel?: string
  style?: StyleProp<ViewStyle>
}

/** Sends a form, once. */
export const SubmitButton = ({ label, onPress, isBusy, busyLabel, style, ...accessibility }: SubmitButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    {...accessibility}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={({ pressed }) => [
      styles.loginButton,
      style,
      isBusy && styles.loginButtonDisabled,
      pressed && styles.pressed,
    ]}
  >
    {isBusy ? (
      <ActivityIndicator color={colors.white} aria-label={busyLabel} />
    ) : (
      <Text style={styles.loginButtonText}>{label}</Text>
    )}
  </Pressable>
)
