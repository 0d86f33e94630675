import { useState, type ComponentProps } from 'react'
import { Pressable, Text, TextInput, View } from 'react-native'
import { CrossedEyeIcon, EyeIcon } from '@/presentation/icons/EyeIcon'
import { colors } from '@/presentation/theme/colors'
import { ICON_SIZE } from '@/presentation/theme/layoutTokens'
import { loginScreenStyles as styles } from './loginScreenStyles'

export interface FieldProps extends ComponentProps<typeof TextInput> {
  label: string
}

export const Field = ({ label, style, ...input }: FieldProps) => (
  <View style={styles.inputGroup}>
    <Text style={styles.inputLabel}>{label}</Text>
    <TextInput
      aria-label={label}
      placeholderTextColor={colors.textPlaceholder}
      autoCorrect={false}
      style={[styles.textInput, style]}
      {...input}
    />
  </View>
)

export const EmailField = (input: Partial<FieldProps>) => (
  <Field
    label="Correo electrónico"
    placeholder="nombre@ejemplo.com"
    inputMode="email"
    autoCapitalize="none"
    autoComplete="email"
    {...input}
  />
)

/** Its eye shows what was typed. */
export function PasswordField({ label, ...input }: FieldProps) {
  const [isShown, setIsShown] = useState(false)
  const Eye = isShown ? EyeIcon : CrossedEyeIcon
  return (
    <View style={styles.inputGroup}>
      <Text style={styles.inputLabel}>{label}</Text>
      <View style={styles.passwordContainer}>
        <TextInput
          aria-label={label}
          placeholderTextColor={colors.textPlaceholder}
          autoCapitalize="none"
          autoCorrect={false}
          secureTextEntry={!isShown}
          style={[styles.textInput, styles.passwordInput]}
          {...input}
        />
        <Pressable
          role="button"
          aria-label={isShown ? 'Ocultar contraseña' : 'Mostrar contraseña'}
          accessibilityHint={`Toca para ${isShown ? 'ocultar' : 'mostrar'} la contraseña`}
          onPress={() => setIsShown(!isShown)}
          style={styles.showPasswordButton}
        >
          <View aria-hidden>
            <Eye width={ICON_SIZE.md} height={ICON_SIZE.md} color={colors.azulTrevandalIcon} />
          </View>
        </Pressable>
      </View>
    </View>
  )
}
