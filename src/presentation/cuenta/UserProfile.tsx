import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useState, type ComponentProps } from 'react'
import { ActivityIndicator, Keyboard, Pressable, Text, TextInput, View } from 'react-native'
import { useProfileForm } from '@/application/cuenta/useProfileForm'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import type { RootRouteParams } from '@/domain/entities/routes'
import { AGE_RANGES } from '@/infrastructure/api/pianoProfileService'
import { dialog } from '@/platform/dialog'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { COUNTRY_CODES } from './countryCodes'
import { FormScreen } from './FormScreen'
import { OptionPicker } from './OptionPicker'
import { useUserProfileStyles, type UserProfileStyles } from './userProfileStyles'

const GENDERS = [
  { value: 'M', label: 'Masculino' },
  { value: 'F', label: 'Femenino' },
] as const

/** The registered reader's profile, to read and to change. */
export function UserProfile() {
  const styles = useUserProfileStyles()
  const navigation = useNavigation<NavigationProp<RootRouteParams>>()
  const { usuario, userType, logout, loading } = useUserContext()
  const { openPrompt } = useModalManager()
  const { fields, change, save, isSaving } = useProfileForm()
  const { firstName, lastName, gender, age, phone, city } = fields
  const [country, setCountry] = useState(COUNTRY_CODES[0]!)
  const [picker, setPicker] = useState<'age' | 'country' | null>(null)
  const isBusy = isSaving || loading

  const toggle = (kind: 'age' | 'country') => {
    Keyboard.dismiss()
    setPicker(picker === kind ? null : kind)
  }
  const closePicker = () => setPicker(null)

  const handleSave = async () => {
    const saved = await save()
    if (!saved) return
    const { success, message, sent } = saved
    if (!success) return dialog.alert('❌ Error', message)
    const lines = [
      message,
      '',
      'Tu información ha sido actualizada:',
      '',
      `Nombre: ${sent.firstName} ${sent.lastName}`,
      sent.gender && `Género: ${sent.gender === 'M' ? 'Masculino' : 'Femenino'}`,
      sent.age && `Edad: ${sent.age}`,
      sent.city !== undefined && `Ciudad: ${sent.city}`,
      sent.phone !== undefined && `Teléfono: ${country.flag} ${country.code} ${sent.phone}`,
    ]
    dialog.alert('✅ Éxito', lines.filter((line) => typeof line === 'string').join('\n'))
  }
  const confirmSave = () =>
    dialog.alert('Guardar Cambios', '¿Estás seguro de que deseas actualizar tu información?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Guardar', onPress: () => void handleSave() },
    ])
  const confirmLogout = () =>
    openPrompt({ type: 'session.logoutConfirm', queueStrategy: 'replace', handlers: { confirmLogout: () => logout() } })

  const input = { styles, onFocus: closePicker, onSubmitEditing: confirmSave }
  const initials = (firstName.charAt(0) + lastName.charAt(0)).toUpperCase()

  return (
    <FormScreen style={styles.container}>
      {/* A touch that nothing else takes closes the open list. */}
      <View onStartShouldSetResponder={() => picker !== null} onResponderRelease={closePicker}>
        <View style={styles.header}>
          <View aria-hidden style={styles.initials}>
            <Text maxFontSizeMultiplier={1.3} style={styles.initialsText}>
              {initials}
            </Text>
          </View>
          <Text {...heading(1)} style={styles.greeting}>
            ¡Hola, {firstName || usuario?.nombre || 'Usuario'}!
          </Text>
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{userType === 'registrado' ? 'Registrado' : 'Usuario'}</Text>
          </View>
        </View>

        <View role="form" style={styles.card}>
          <Text {...heading(2)} style={styles.cardTitle}>
            Información Personal
          </Text>
          <View style={styles.cardContent}>
            <Text {...heading(3)} style={styles.subheading}>
              Datos de Contacto
            </Text>
            <View style={styles.row}>
              <View style={styles.name}>
                <ProfileField
                  {...input}
                  label="Nombre"
                  autoComplete="given-name"
                  value={firstName}
                  onChangeText={(text) => change({ firstName: text })}
                />
              </View>
              <View style={styles.name}>
                <ProfileField
                  {...input}
                  label="Apellido"
                  autoComplete="family-name"
                  value={lastName}
                  onChangeText={(text) => change({ lastName: text })}
                />
              </View>
            </View>
            <ProfileField {...input} label="Correo Electrónico" value={usuario?.email} readOnly contextMenuHidden />
            <View>
              <Text style={styles.label}>Teléfono</Text>
              <View style={styles.row}>
                <Pressable
                  role="button"
                  aria-label={`Clave del país: ${country.country} ${country.code}`}
                  aria-expanded={picker === 'country'}
                  onPress={() => toggle('country')}
                  style={[styles.selector, styles.dialCode]}
                >
                  <Text style={styles.selectorText}>
                    {country.flag} {country.code}
                  </Text>
                  <Text style={styles.selectorText}>▼</Text>
                </Pressable>
                <TextInput
                  aria-label="Teléfono"
                  placeholder="Número telefónico"
                  placeholderTextColor={colors.textPlaceholder}
                  inputMode="tel"
                  autoComplete="tel-national"
                  value={phone}
                  onChangeText={(text) => change({ phone: text })}
                  onFocus={closePicker}
                  onSubmitEditing={confirmSave}
                  style={[styles.field, styles.phone]}
                />
              </View>
            </View>
            {picker === 'country' && (
              <OptionPicker
                title="Selecciona un país"
                options={COUNTRY_CODES.map(({ code, country: text, flag }) => ({
                  value: code,
                  text,
                  note: code,
                  mark: <Text style={styles.flag}>{flag}</Text>,
                }))}
                chosen={country.code}
                onChoose={(code) => {
                  setCountry(COUNTRY_CODES.find((row) => row.code === code)!)
                  closePicker()
                }}
                styles={styles}
              />
            )}

            <Text {...heading(3)} style={styles.subheading}>
              Información Adicional
            </Text>
            <ProfileField {...input} label="Ciudad" value={city} onChangeText={(text) => change({ city: text })} />
            <View>
              <Text style={styles.label}>Género</Text>
              <View role="radiogroup" aria-label="Género" style={styles.radios}>
                {GENDERS.map(({ value, label }) => (
                  <Pressable
                    key={value}
                    role="radio"
                    aria-checked={gender === value}
                    onPress={() => change({ gender: value })}
                    style={styles.radio}
                  >
                    <View style={styles.ring}>{gender === value && <View style={styles.dot} />}</View>
                    <Text style={styles.radioText}>{label}</Text>
                  </Pressable>
                ))}
              </View>
            </View>
            <View>
              <Text style={styles.label}>Edad</Text>
              <Pressable
                role="button"
                aria-label={`Edad: ${age}`}
                aria-expanded={picker === 'age'}
                onPress={() => toggle('age')}
                style={styles.selector}
              >
                <Text style={styles.selectorText}>{age}</Text>
                <Text style={styles.selectorText}>▼</Text>
              </Pressable>
            </View>
            {picker === 'age' && (
              <OptionPicker
                title="Selecciona tu rango de edad"
                options={AGE_RANGES.map((range) => ({
                  value: range,
                  text: `${range} años`,
                  mark: (
                    <View aria-hidden style={styles.ageBadge}>
                      <Text style={styles.ageBadgeText}>{range.split('-')[0]}</Text>
                    </View>
                  ),
                }))}
                chosen={age}
                onChoose={(range) => {
                  change({ age: range })
                  closePicker()
                }}
                styles={styles}
              />
            )}
          </View>
        </View>

        <View style={styles.buttons}>
          <Pressable
            role="button"
            aria-label="Guardar cambios"
            aria-busy={isBusy}
            disabled={isBusy}
            onPress={confirmSave}
            style={({ pressed }) => [styles.save, isBusy && styles.busy, pressed && styles.pressed]}
          >
            {isBusy ? (
              <ActivityIndicator size="small" color={colors.white} />
            ) : (
              <Text style={styles.buttonText}>GUARDAR CAMBIOS</Text>
            )}
          </Pressable>
          <Pressable
            role="button"
            disabled={isBusy}
            onPress={confirmLogout}
            style={({ pressed }) => [styles.logOut, pressed && styles.pressed]}
          >
            <Text style={styles.buttonText}>CERRAR SESIÓN</Text>
          </Pressable>
          <Pressable
            role="button"
            disabled={isBusy}
            onPress={() => navigation.navigate('BorrarCuentaScreen')}
            style={({ pressed }) => [styles.deleteAccount, pressed && styles.pressed]}
          >
            <Text style={[styles.buttonText, styles.deleteText]}>ELIMINAR CUENTA</Text>
          </Pressable>
        </View>
      </View>
    </FormScreen>
  )
}

interface ProfileFieldProps extends ComponentProps<typeof TextInput> {
  label: string
  styles: UserProfileStyles
}

const ProfileField = ({ label, styles, ...input }: ProfileFieldProps) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <TextInput
      aria-label={label}
      placeholder={label}
      placeholderTextColor={colors.textPlaceholder}
      style={[styles.field, input.readOnly && styles.fixedField]}
      {...input}
    />
  </View>
)
