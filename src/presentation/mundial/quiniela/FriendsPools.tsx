import { ActivityIndicator, ScrollView, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native'
import { useKeptFresh } from '@/application/common/useKeptFresh'
import { useQuiniela } from '@/application/mundial/quiniela/useQuiniela'
import { useQuinielaStore } from '@/application/mundial/quiniela/useQuinielaStore'
import type { SavedPicks } from '@/application/mundial/quiniela/useSavedPicks'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, QUINIELA_UI, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { MUNDIAL_CONFIG } from '@/shared/config/mundial'
import { attempt } from './attempt'
import { CollapsibleSection } from './CollapsibleSection'
import { FriendsPool } from './FriendsPool'
import { invitedPool, sharePool } from './invitation'
import { PoolButton } from './PoolButton'
import { quinielaStyles as shared } from './quinielaStyles'
import type { FriendsView } from './tabViews'

const { MAX_POOLS_PER_USER } = MUNDIAL_CONFIG
const MAX_NAME_LENGTH = 40

interface FriendsPoolsProps extends FriendsView {
  standings: WorldCupStanding[][]
  isLocked: boolean
  saved: SavedPicks
}

/** The reader's pools with friends, and the ways into new ones. */
export function FriendsPools({ standings, isLocked, saved, ...friends }: FriendsPoolsProps) {
  const { isTablet } = useDeviceCategory()
  const { loadMyPools } = useQuiniela()
  const myPools = useQuinielaStore((state) => state.myPools)
  const isAtLimit = myPools.length >= MAX_POOLS_PER_USER
  const isKnown = saved.isLoaded || myPools.length > 0
  // The reader may have joined one on the website meanwhile.
  useKeptFresh(() => loadMyPools().catch(() => {}), myPools.length === 0)

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={shared.scroll}
      contentContainerStyle={[shared.content, isTablet && shared.tabletContent]}
    >
      <CollapsibleSection title="CREAR NUEVA QUINIELA" defaultExpanded>
        {isAtLimit ? (
          <Text style={shared.text}>
            Ya participas en el máximo de quinielas ({MAX_POOLS_PER_USER}). Sal de una para poder crear una nueva.
          </Text>
        ) : (
          <CreatePool {...friends} />
        )}
      </CollapsibleSection>
      <CollapsibleSection title="ÚNETE CON EL LINK QUE TE COMPARTIERON" defaultExpanded>
        {isAtLimit ? (
          <Text style={shared.text}>
            Alcanzaste el límite de {MAX_POOLS_PER_USER} quinielas. Sal de una para unirte.
          </Text>
        ) : (
          <JoinPool {...friends} />
        )}
      </CollapsibleSection>
      <CollapsibleSection title={isKnown ? `MIS QUINIELAS (${myPools.length})` : 'MIS QUINIELAS'} defaultExpanded>
        {myPools.map((pool) => (
          <FriendsPool key={pool.id} pool={pool} standings={standings} isLocked={isLocked} {...friends} />
        ))}
        {isKnown && !myPools.length && (
          <View>
            <Text style={shared.text}>No participas en ninguna quiniela aún.</Text>
            <Text style={shared.note}>Crea una o únete con el enlace que te compartieron.</Text>
          </View>
        )}
        {!isKnown && saved.hasFailed && (
          <>
            <Text role="alert" style={shared.text}>
              No pudimos cargar tus quinielas.
            </Text>
            <PoolButton
              text="Intentar de nuevo"
              label="Intentar de nuevo"
              isOutlined
              isBusy={saved.isLoading}
              onPress={saved.load}
            />
          </>
        )}
        {!isKnown && !saved.hasFailed && <ActivityIndicator color={colors.azulTrevandal} aria-label="Cargando" />}
      </CollapsibleSection>
    </ScrollView>
  )
}

function CreatePool({ view, change }: FriendsView) {
  const { createPool } = useQuiniela()
  const { name, size, createdId, isCreating } = view
  // Nobody can join one that was deleted again.
  const created = useQuinielaStore(({ myPools }) => myPools.find(({ id }) => id === createdId))
  const maxMembers = Number(size)
  const isNameValid = /^[a-z\d ]{1,40}$/i.test(name.trim())
  const isSizeValid = maxMembers >= 3 && maxMembers <= 15

  async function create() {
    change({ isCreating: true })
    const make = async () => {
      const { id } = await createPool(name.trim(), maxMembers)
      change({ createdId: id, name: '', size: '' })
    }
    await attempt(make, 'No se pudo crear la quiniela. Intenta de nuevo.')
    change({ isCreating: false })
  }

  return (
    <>
      <Field
        aria-label="Nombre de la quiniela"
        placeholder="Nombre de la quiniela (letras y números)"
        maxLength={MAX_NAME_LENGTH}
        returnKeyType="next"
        value={name}
        onChangeText={(text) => change({ name: text.replace(/[^a-z\d ]/gi, '') })}
        hint={name && !isNameValid ? 'Solo letras, números y espacios. Máximo 40 caracteres.' : ''}
      />
      <Field
        aria-label="Máximo de participantes"
        placeholder="Máx. participantes (3–15)"
        keyboardType="number-pad"
        maxLength={2}
        returnKeyType="done"
        value={size}
        onChangeText={(text) => change({ size: text.replace(/\D/g, '') })}
        hint={size && !isSizeValid ? 'El número de participantes debe estar entre 3 y 15.' : ''}
      />
      <View style={styles.row}>
        <PoolButton
          text="Crear"
          label="Crear quiniela"
          disabled={!isNameValid || !isSizeValid}
          isBusy={isCreating}
          onPress={create}
          style={styles.button}
        />
        {created && (
          <PoolButton
            text="🔗 Compartir enlace"
            label={`Compartir quiniela ${created.name}`}
            isOutlined
            onPress={() => sharePool(created)}
          />
        )}
      </View>
    </>
  )
}

function JoinPool({ view, change }: FriendsView) {
  const { joinPoolBySlug } = useQuiniela()
  const { invite, isJoining } = view
  const slug = invitedPool(invite)

  async function join() {
    if (!slug) return
    change({ isJoining: true })
    const isIn = await attempt(() => joinPoolBySlug(slug), 'Enlace inválido o quiniela no encontrada.')
    change({ isJoining: false, ...(isIn && { invite: '' }) })
  }

  return (
    <View style={styles.row}>
      <View style={styles.invite}>
        <Field
          aria-label="Enlace de invitación"
          placeholder="Pega el enlace de invitación aquí"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          returnKeyType="done"
          value={invite}
          onChangeText={(text) => change({ invite: text })}
        />
      </View>
      <PoolButton
        text="Unirse"
        label="Unirse a la quiniela"
        disabled={!slug}
        isBusy={isJoining}
        onPress={join}
        style={styles.button}
      />
    </View>
  )
}

/** A field with what is wrong with its text below. */
const Field = ({ hint, ...input }: TextInputProps & { hint?: string }) => (
  <View>
    <TextInput
      placeholderTextColor={colors.gris60}
      style={[styles.input, Boolean(hint) && styles.wrongInput]}
      {...input}
    />
    <View aria-live="polite">{Boolean(hint) && <Text style={styles.hint}>{hint}</Text>}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
  button: { minWidth: QUINIELA_UI.poolBtn },
  invite: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  input: {
    // A browser's field would rather leave the form than be narrow.
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris50,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.white,
    color: colors.gris90,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
  },
  wrongInput: { borderColor: colors.danger },
  hint: {
    marginTop: SPACING.xxs,
    color: colors.danger,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
  },
})
