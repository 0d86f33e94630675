import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { countComplete, GROUP_LETTERS, unsavedPicks } from '@/application/mundial/quiniela/picks'
import { isPhaseLocked } from '@/application/mundial/quiniela/usePhaseLock'
import { useQuiniela } from '@/application/mundial/quiniela/useQuiniela'
import { useQuinielaStore } from '@/application/mundial/quiniela/useQuinielaStore'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import type { GroupPrediction } from '@/domain/entities/quiniela'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, QUINIELA_UI, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { mexicoDateOf } from '@/shared/utils/mexicoTime'
import { attempt } from './attempt'
import { CollapsibleSection } from './CollapsibleSection'
import { GroupPicker } from './GroupPicker'
import { KnockoutRedirect } from './KnockoutRedirect'
import { PoolButton } from './PoolButton'
import { quinielaStyles as shared } from './quinielaStyles'
import type { GlobalView } from './tabViews'
import { UnsavedNotice } from './UnsavedNotice'

/** By then the groups are decided. */
const GROUPS_END = '2026-06-27'
const GROUPS = GROUP_LETTERS.length

interface GlobalPoolProps extends GlobalView {
  standings: WorldCupStanding[][]
  isLocked: boolean
  /** Takes the place of the service. */
  onSaveGroups?: (picks: GroupPrediction[]) => Promise<unknown>
}

/** The reader's picks in the competition among all readers. */
export function GlobalPool({ standings, isLocked, view, change, onSaveGroups }: GlobalPoolProps) {
  const { isTablet } = useDeviceCategory()
  const { saveGroupPredictions } = useQuiniela()
  const held = useQuinielaStore(({ groupPredictions }) => groupPredictions)
  const saved = useQuinielaStore(({ savedGroupPredictions }) => savedGroupPredictions)
  const isSubmitted = useQuinielaStore(({ predictionsSubmitted }) => predictionsSubmitted)
  const isSaving = useQuinielaStore((state) => state.isSaving)
  const upsertGroupPrediction = useQuinielaStore((state) => state.upsertGroupPrediction)
  const markSaved = useQuinielaStore((state) => state.markSaved)
  const [isOpenAtFirst] = useState(() => mexicoDateOf() < GROUPS_END)

  const hasUnsaved = unsavedPicks(held, saved).length > 0
  const picks = isLocked ? saved : held
  const complete = countComplete(picks)
  const isComplete = complete === GROUPS
  // Picks that were never saved must not look as if they were.
  const isEditing = !isSubmitted || view.isEditing || hasUnsaved
  const saveLabel = isSubmitted ? 'Guardar cambios' : 'Guardar predicciones'

  async function save() {
    const send = async () => {
      if (!onSaveGroups) return saveGroupPredictions(picks, null)
      await onSaveGroups(picks)
      markSaved(picks, null)
    }
    if (await attempt(send, 'No se pudo guardar. Intenta de nuevo.', isPhaseLocked)) change({ isEditing: false })
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={shared.scroll}
      contentContainerStyle={[shared.content, isTablet && shared.tabletContent]}
    >
      <CollapsibleSection
        title="SELECCIONA 1°, 2° Y 3° DE CADA GRUPO"
        rightLabel={`${complete}/${GROUPS}`}
        defaultExpanded={isOpenAtFirst}
      >
        {isLocked ? (
          <>
            <PoolButton text="🔒 Predicciones cerradas" label="Predicciones cerradas" disabled style={styles.locked} />
            {hasUnsaved && <UnsavedNotice />}
          </>
        ) : isEditing ? (
          <PoolButton
            text={isComplete ? saveLabel : `Completa todos los grupos (${complete}/${GROUPS})`}
            label={saveLabel}
            disabled={!isComplete}
            isBusy={isSaving}
            onPress={save}
          />
        ) : (
          <PoolButton
            text="✏️ Editar predicciones"
            label="Editar predicciones"
            isOutlined
            onPress={() => change({ isEditing: true })}
          />
        )}
        <GroupPicker
          standings={standings}
          picks={picks}
          isReadOnly={isLocked || !isEditing}
          onPick={upsertGroupPrediction}
          pair={view.pair}
          onPairChange={(pair) => change({ pair })}
        >
          <Text style={styles.progress}>
            {complete}/{GROUPS} grupos completados
          </Text>
        </GroupPicker>
      </CollapsibleSection>
      <CollapsibleSection title="SELECCIONA RONDAS ELIMINATORIAS">
        <KnockoutRedirect isReady={isComplete} waitingText="Disponible una vez que completes todos los grupos." />
      </CollapsibleSection>
      <CollapsibleSection title="REVISA TUS PREDICCIONES DEL TREVANDAL">
        <Review picks={picks} />
      </CollapsibleSection>
    </ScrollView>
  )
}

function Review({ picks }: { picks: GroupPrediction[] }) {
  if (!picks.length) return <Text style={shared.text}>Aún no tienes predicciones guardadas.</Text>
  return picks
    .filter(({ first }) => first)
    .map(({ group, first, second, third }) => (
      <View key={group} style={styles.review}>
        <Text style={styles.reviewGroup}>Grupo {group}</Text>
        <Text style={[shared.text, styles.reviewPicks]}>
          {[`1° ${first}`, second && `2° ${second}`, third && `3° ${third}`].filter(Boolean).join('  ')}
        </Text>
      </View>
    ))
}

const styles = StyleSheet.create({
  locked: { opacity: 0.4 },
  progress: {
    overflow: 'hidden',
    alignSelf: 'center',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxs,
    borderRadius: RADIUS.pill,
    backgroundColor: colors.azulTrevandalBg,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.captionLg,
  },
  review: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.sm },
  reviewGroup: {
    minWidth: QUINIELA_UI.groupLabel,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
  },
  reviewPicks: { flexGrow: 1, textAlign: 'right' },
})
