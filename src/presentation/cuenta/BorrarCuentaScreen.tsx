import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { followReader } from '@/application/cuenta/readerChange'
import { useReaderState } from '@/application/cuenta/useReaderState'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { RootRouteParams } from '@/domain/entities/routes'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { EmailField, PasswordField } from './fields'
import { FormScreen } from './FormScreen'
import { resetToScreen } from './navigationUtils'
import { SubmitButton } from './SubmitButton'
import { useFormKeys } from './useFormKeys'
import { useIsWaiting } from './useIsWaiting'

/** Deletes an account for good, for whoever knows its password. */
export default function BorrarCuentaScreen() {
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const borrarCuenta = useUserTypeStore((state) => state.borrarCuenta)
  const { openPromptNow } = useModalManager()
  const [email, setEmail] = useReaderState('')
  const [password, setPassword] = useReaderState('')
  const [isBusy, setIsBusy] = useState(false)
  const isWaiting = useIsWaiting()

  const send = async () => {
    if (isBusy) return
    if (!email.trim() || !password) return openPromptNow({ type: 'accountDeletion.missingCredentials' })
    setIsBusy(true)
    const isSameReader = followReader()
    const { success, message } = await borrarCuenta(email.trim(), password)
    setIsBusy(false)
    // Once its reader has left, it has failed in any case, and the next one may be typing a password of their own.
    if (!success && !isSameReader()) return
    if (!success) return openPromptNow({ type: 'accountDeletion.failure', overrides: { message } })
    openPromptNow({
      type: 'accountDeletion.success',
      overrides: { message },
      handlers: { confirm: () => isWaiting() && resetToScreen(navigation, 'Home') },
    })
  }
  const leave = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate('Home'))
  const keyOf = useFormKeys([email, password], () => void send())

  return (
    <FormScreen style={styles.content}>
      <Text role="heading" style={styles.title}>
        ¿Seguro de eliminar cuenta?
      </Text>
      <Text style={styles.text}>
        Esta acción eliminará tu cuenta y datos asociados de forma permanente. Ingresa tus credenciales para confirmar.
      </Text>
      <View role="form" style={styles.form}>
        <EmailField
          placeholder="Correo electrónico"
          value={email}
          onChangeText={setEmail}
          readOnly={isBusy}
          {...keyOf(0)}
        />
        <PasswordField
          label="Contraseña"
          placeholder="Contraseña"
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
          readOnly={isBusy}
          {...keyOf(1)}
        />
        <View style={styles.buttons}>
          <SubmitButton label="ELIMINAR CUENTA" isBusy={isBusy} onPress={() => void send()} style={styles.delete} />
          <Pressable
            role="button"
            disabled={isBusy}
            onPress={leave}
            style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
          >
            <Text style={styles.cancelText}>Cancelar</Text>
          </Pressable>
        </View>
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    padding: SPACING.xl,
    backgroundColor: colors.white,
  },
  title: { marginBottom: SPACING.sm, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl, color: colors.black },
  text: {
    marginBottom: SPACING.xl,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.subtitle,
    color: colors.gris60,
  },
  form: { flexGrow: 1 },
  buttons: { gap: SPACING.sm, marginTop: 'auto', paddingTop: SPACING.xl },
  delete: { backgroundColor: colors.dangerDark },
  cancel: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderLine,
    borderRadius: RADIUS.sm,
  },
  cancelText: { fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.md, color: colors.gris60 },
  pressed: { opacity: 0.7 },
})
