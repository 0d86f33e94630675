import { StyleSheet } from 'react-native'
import { countComplete, GROUP_LETTERS, unsavedPicks } from '@/application/mundial/quiniela/picks'
import { isPhaseLocked } from '@/application/mundial/quiniela/usePhaseLock'
import { useQuiniela } from '@/application/mundial/quiniela/useQuiniela'
import { useQuinielaStore } from '@/application/mundial/quiniela/useQuinielaStore'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import type { GroupPrediction, Pool } from '@/domain/entities/quiniela'
import { dialog } from '@/platform/dialog'
import { SPACING } from '@/presentation/theme/layoutTokens'
import { showBottomToast } from '@/shared/utils/showBottomToast'
import { attempt } from './attempt'
import { CollapsibleSection } from './CollapsibleSection'
import { GroupPicker } from './GroupPicker'
import { sharePool } from './invitation'
import { KnockoutRedirect } from './KnockoutRedirect'
import { PoolButton } from './PoolButton'
import { PoolCard } from './PoolCard'
import type { FriendsView } from './tabViews'
import { UnsavedNotice } from './UnsavedNotice'

interface FriendsPoolProps extends FriendsView {
  pool: Pool
  standings: WorldCupStanding[][]
  isLocked: boolean
}

const NO_PICKS: GroupPrediction[] = []
const GROUPS = GROUP_LETTERS.length

/** Who made a pool can only delete it; the others can leave. */
const WAYS_OUT = {
  creator: {
    action: 'Eliminar',
    title: 'Eliminar quiniela',
    question: (name: string) => `¿Seguro que quieres eliminar “${name}”? Esta acción no se puede deshacer.`,
    failure: 'No se pudo eliminar la quiniela. Intenta de nuevo.',
  },
  member: {
    action: 'Salir',
    title: 'Salir de la quiniela',
    question: (name: string) =>
      `¿Seguro que quieres salir de “${name}”? No podrás volver a unirte con el mismo código.`,
    failure: 'No se pudo salir de la quiniela. Intenta de nuevo.',
  },
}

/** One pool of the reader's, with the picks made for it. */
export function FriendsPool({ pool, standings, isLocked, view, change }: FriendsPoolProps) {
  const { id, name, role } = pool
  const { saveGroupPredictions, handlePoolActionByRole } = useQuiniela()
  const held = useQuinielaStore(({ poolGroupPredictions }) => poolGroupPredictions[id] ?? NO_PICKS)
  const saved = useQuinielaStore(({ poolSavedGroupPredictions }) => poolSavedGroupPredictions[id] ?? NO_PICKS)
  const isSubmitted = useQuinielaStore(({ poolPredictionsSubmitted }) => Boolean(poolPredictionsSubmitted[id]))
  const isReopened = useQuinielaStore(({ poolEditingState }) => Boolean(poolEditingState[id]))
  const isSaving = useQuinielaStore((state) => state.isSaving)
  const upsertPoolGroupPrediction = useQuinielaStore((state) => state.upsertPoolGroupPrediction)
  const setPoolEditingState = useQuinielaStore((state) => state.setPoolEditingState)

  const hasUnsaved = unsavedPicks(held, saved).length > 0
  const picks = isLocked ? saved : held
  const complete = countComplete(picks)
  const isComplete = complete === GROUPS
  const isEditing = !isSubmitted || isReopened || hasUnsaved
  const isExpanded = view.expandedId === id
  const wayOut = WAYS_OUT[role]

  async function save() {
    const send = () => saveGroupPredictions(picks, id)
    const isSaved = await attempt(send, 'No se pudo guardar para esta quiniela.', isPhaseLocked)
    if (isSaved) showBottomToast(`Predicciones guardadas para ${name}.`)
  }

  const leave = () =>
    dialog.alert(wayOut.title, wayOut.question(name), [
      { text: 'Cancelar', style: 'cancel' },
      {
        text: wayOut.action,
        style: 'destructive',
        onPress: () => void attempt(() => handlePoolActionByRole(pool), wayOut.failure),
      },
    ])

  return (
    <PoolCard
      pool={pool}
      onShare={() => void sharePool(pool)}
      onPoolAction={leave}
      poolActionLabel={wayOut.action}
      isExpanded={isExpanded}
      onToggleExpand={() => change({ expandedId: isExpanded ? null : id })}
      collapsedPredictionsLabel={isSubmitted ? 'Ver predicciones' : 'Hacer predicciones'}
      expandedContent={
        <>
          {isLocked && hasUnsaved && <UnsavedNotice />}
          <GroupPicker
            standings={standings}
            picks={picks}
            isReadOnly={isLocked || !isEditing}
            onPick={(pick) => upsertPoolGroupPrediction(id, pick)}
            pair={view.pair}
            onPairChange={(pair) => change({ pair })}
          />
          {!isLocked && !isEditing && (
            <PoolButton
              text="✏️ Editar predicciones"
              label="Editar predicciones de esta quiniela"
              isOutlined
              onPress={() => setPoolEditingState(id, true)}
            />
          )}
          {!isLocked && isEditing && (
            <PoolButton
              text={isComplete ? 'Guardar para esta quiniela' : `Completa todos los grupos (${complete}/${GROUPS})`}
              label="Guardar predicciones para esta quiniela"
              disabled={!isComplete}
              isBusy={isSaving}
              onPress={save}
            />
          )}
          <CollapsibleSection title="SELECCIONA RONDAS ELIMINATORIAS" containerStyle={styles.flush}>
            <KnockoutRedirect
              isReady={isComplete}
              waitingText="Disponible una vez que completes todos los grupos de esta quiniela."
            />
          </CollapsibleSection>
        </>
      }
    />
  )
}

const styles = StyleSheet.create({ flush: { marginHorizontal: -SPACING.sm, marginBottom: -SPACING.sm } })
