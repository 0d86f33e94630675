import { useEffect, type ReactNode } from 'react'
import { ActivityIndicator, Pressable, ScrollView, Text, TextInput, View, type TextInputProps } from 'react-native'
import { followReader } from '@/application/cuenta/readerChange'
import { useReaderState } from '@/application/cuenta/useReaderState'
import { useUserContext } from '@/application/cuenta/UserProvider'
import { useUserProfileStore } from '@/application/cuenta/useUserProfileStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { ProfileUpdateData } from '@/domain/entities/usuario'
import { dialog } from '@/platform/dialog'
import OptimizedImage from '@/presentation/atoms/OptimizedImage'
import { heading } from '@/presentation/components/heading'
import { KeyboardRoom } from '@/presentation/components/KeyboardRoom'
import { UserProfilePanel } from '@/presentation/cuenta/UserProfilePanel'
import { useUserProfileStyles } from '@/presentation/cuenta/userProfileStyles'
import { getAvatarByUserType } from '@/presentation/layout/sidebar/userAvatar'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { log } from '@/shared/lib/log'
import { ClubBackHeader, useClubBack } from './ClubBackHeader'
import { clubPerfilScreenStyles as styles } from './clubPerfilScreenStyles'

interface Texts {
  firstName: string
  lastName: string
  phone: string
  city: string
}

const FIELDS = ['firstName', 'lastName', 'phone', 'city'] as const

/** The member's own data, in the club's frame. */
export default function ClubPerfilScreen() {
  const { userType } = useUserContext()
  const goBack = useClubBack()
  return (
    <ScreenErrorBoundary screenName="ClubPerfilScreen">
      <View style={styles.screen}>
        <ClubBackHeader onBack={goBack} />
        {userType === 'anonimo' ? <UserProfilePanel /> : <ClubPerfil />}
      </View>
    </ScreenErrorBoundary>
  )
}

function ClubPerfil() {
  const { userType, usuario } = useUserContext()
  const { profileData, loadProfile } = useUserProfileStore()
  const isBusy = [useUserProfileStore(({ loading }) => loading), useUserTypeStore(({ loading }) => loading)].some(
    Boolean,
  )
  const { greeting, badge, badgeText } = useUserProfileStyles()

  const [edited, setEdited] = useReaderState<Texts | null>(null)
  const [editSnapshot, setEditSnapshot] = useReaderState<Texts | null>(null)
  useEffect(() => void loadProfile(usuario?.id), [loadProfile, usuario?.id])

  const stored: Texts = {
    firstName: usuario?.nombre ?? '',
    lastName: usuario?.apellido ?? '',
    phone: profileData?.phone ?? '',
    city: profileData?.city ?? '',
  }
  const texts = edited ?? stored
  const hasChanges = edited !== null && FIELDS.some((field) => edited[field] !== editSnapshot?.[field])

  const toggleEditing = () => {
    setEdited(edited ? null : stored)
    setEditSnapshot(edited ? null : stored)
  }

  const save = async () => {
    if (!edited || !editSnapshot) return
    const firstName = edited.firstName.trim()
    const lastName = edited.lastName.trim()
    // A profile that had not come yet must not be overwritten with the form's empty fields.
    const changed = Object.fromEntries(
      (['phone', 'city'] as const)
        .filter((field) => edited[field] !== editSnapshot[field])
        .map((field) => [field, edited[field].trim()]),
    )
    const isSameReader = followReader()
    const failure = await saveProfile(usuario?.id, { firstName, lastName, ...changed })
    if (!isSameReader()) return
    if (failure) {
      dialog.alert('❌ Error', failure)
      return
    }
    setEdited(null)
    setEditSnapshot(null)
    dialog.alert('✅ Éxito', 'Tu información ha sido actualizada correctamente.')
  }

  const askToSave = () =>
    dialog.alert('Guardar Cambios', '¿Estás seguro de que deseas actualizar tu información?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Guardar', onPress: () => void save() },
    ])

  const field = (name: keyof Texts, label: string, autoComplete?: TextInputProps['autoComplete']) => (
    <Field label={label} value={texts[name]}>
      {edited && (
        <TextInput
          aria-label={label}
          placeholder={label}
          placeholderTextColor={colors.gris60}
          keyboardType={name === 'phone' ? 'phone-pad' : 'default'}
          autoComplete={autoComplete}
          value={edited[name]}
          onChangeText={(text) => setEdited({ ...edited, [name]: text })}
          style={styles.input}
        />
      )}
    </Field>
  )

  return (
    <KeyboardRoom>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={[styles.card, styles.profile]}>
          <OptimizedImage source={getAvatarByUserType(userType)} contentFit="cover" style={styles.avatar} />
          <Text {...heading(1)} style={[greeting, styles.name]}>
            {[texts.firstName || stored.firstName || 'Usuario', texts.lastName || stored.lastName].join(' ').trim()}
          </Text>
          <View style={[badge, styles.badge]}>
            <Text style={[badgeText, styles.badgeText]}>Registrado</Text>
          </View>
        </View>
        <View style={styles.sectionHeader}>
          <Text {...heading(2)} style={styles.sectionTitle}>
            Información Personal
          </Text>
          <Pressable
            role="button"
            hitSlop={8}
            disabled={isBusy && edited !== null}
            onPress={toggleEditing}
            style={styles.edit}
          >
            <Text style={styles.editText}>{edited ? 'Cancelar' : 'Editar'}</Text>
          </Pressable>
        </View>
        <View style={styles.card}>
          <View style={styles.row}>
            {field('firstName', 'Nombre', 'given-name')}
            {field('lastName', 'Apellido', 'family-name')}
          </View>
          <View style={styles.row}>
            <Field label="Correo electrónico" value={usuario?.email} />
          </View>
          <View style={styles.row}>
            {field('phone', 'Teléfono', 'tel')}
            {field('city', 'Ciudad')}
          </View>
          <View style={styles.row}>
            <Field label="Tipo de cuenta" value="Registrado" />
          </View>
          <View style={[styles.row, { borderBottomWidth: 0 }]}>
            <Field label="Descripción">
              <Text style={styles.accent}>Club El Trevandal</Text>
            </Field>
          </View>
        </View>
      </ScrollView>
      {hasChanges && (
        <View style={styles.saveBar}>
          <Pressable
            role="button"
            aria-label="GUARDAR CAMBIOS"
            aria-busy={isBusy}
            disabled={isBusy}
            onPress={askToSave}
            style={[styles.save, isBusy && { opacity: 0.6 }]}
          >
            {isBusy ? (
              <ActivityIndicator size="small" color={colors.white} />
            ) : (
              <Text style={styles.saveText}>GUARDAR CAMBIOS</Text>
            )}
          </Pressable>
        </View>
      )}
    </KeyboardRoom>
  )
}

/** Gives what went wrong, in words for the reader. */
async function saveProfile(id: string | undefined, data: ProfileUpdateData) {
  const isSameReader = followReader()
  try {
    const { success, message } = await useUserProfileStore.getState().updateProfile(id, data)
    if (!success) return message || 'No se pudo actualizar el perfil.'
    const { firstName, lastName } = data
    // The next reader must not be given these names.
    if (isSameReader()) await useUserTypeStore.getState().updateProfile({ firstName, lastName })
    return null
  } catch (error) {
    log.error('[ClubPerfil] Error al guardar perfil', error)
    return 'Ocurrió un error inesperado al guardar.'
  }
}

/** A value under its label, or what stands in its place. */
const Field = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children || <Text style={styles.value}>{value || '—'}</Text>}
  </View>
)
