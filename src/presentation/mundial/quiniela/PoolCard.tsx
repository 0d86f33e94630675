import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Pool } from '@/domain/entities/quiniela'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'

interface PoolCardProps {
  pool: Pool
  /** What is not given has no button. */
  onShare?: () => void
  /** Leaves the pool, or deletes it. */
  onPoolAction?: () => void
  poolActionLabel?: string
  isExpanded: boolean
  onToggleExpand?: () => void
  collapsedPredictionsLabel?: string
  /** Stands below while the card is open. */
  expandedContent?: ReactNode
}

const membersOf = ({ currentMembers, maxMembers }: Pool) =>
  `${currentMembers} participante${currentMembers === 1 ? '' : 's'}${maxMembers ? ` / ${maxMembers} máx.` : ''}`

export function PoolCard({
  pool,
  onShare,
  onPoolAction,
  poolActionLabel = 'Salir',
  isExpanded,
  onToggleExpand,
  collapsedPredictionsLabel = 'Hacer predicciones',
  expandedContent,
}: PoolCardProps) {
  const { isTablet } = useDeviceCategory()
  return (
    <View style={[styles.card, isTablet && styles.tabletCard]}>
      <View style={styles.row}>
        <View style={styles.names}>
          <Text {...heading(3)} style={styles.name}>
            {pool.name}
          </Text>
          <Text style={styles.note}>Código: {pool.code}</Text>
        </View>
        <View style={styles.actions}>
          {onShare && (
            <Pressable
              role="button"
              aria-label={`Compartir quiniela ${pool.name}`}
              onPress={onShare}
              style={styles.action}
            >
              <Text style={[styles.pill, styles.share]}>Compartir</Text>
            </Pressable>
          )}
          {onPoolAction && (
            <Pressable
              role="button"
              aria-label={`${poolActionLabel} quiniela ${pool.name}`}
              onPress={onPoolAction}
              style={styles.action}
            >
              <Text style={[styles.pill, styles.danger]}>{poolActionLabel}</Text>
            </Pressable>
          )}
        </View>
      </View>
      <View style={styles.row}>
        <Text style={[styles.note, styles.members]}>{membersOf(pool)}</Text>
        {onToggleExpand && (
          <Pressable
            role="button"
            aria-label={isExpanded ? 'Ocultar predicciones' : 'Ver/hacer predicciones'}
            aria-expanded={isExpanded}
            onPress={onToggleExpand}
            style={styles.action}
          >
            <Text style={styles.toggle}>
              {isExpanded ? 'Ocultar predicciones ▲' : `${collapsedPredictionsLabel} ▼`}
            </Text>
          </Pressable>
        )}
      </View>
      {isExpanded && expandedContent && <View style={styles.expanded}>{expandedContent}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    padding: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.lg,
  },
  tabletCard: { padding: SPACING.md },
  // At the largest text the buttons go below the words.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SPACING.xs },
  names: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  name: { color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  note: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.captionLg },
  members: { flexGrow: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xs },
  action: { minWidth: 48, minHeight: 48, justifyContent: 'center' },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xxsLg,
    borderWidth: BORDER_WIDTH.thin,
    borderRadius: RADIUS.pill,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.captionLg,
  },
  share: { borderColor: colors.transparent, backgroundColor: colors.azulTrevandalBg, color: colors.azulTrevandal },
  danger: { borderColor: colors.danger, color: colors.danger },
  toggle: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.captionLg },
  expanded: {
    gap: SPACING.sm,
    marginTop: SPACING.xs,
    paddingTop: SPACING.sm,
    borderTopWidth: BORDER_WIDTH.thin,
    borderTopColor: colors.gris15,
  },
})
