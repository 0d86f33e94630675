import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Place } from '@/application/mundial/quiniela/picks'
import type { WorldCupTeam } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { CHIP_WIDTH, FONT_FAMILY, FONT_SIZE, IMAGE_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { TeamFlag } from '../TeamFlag'

interface GroupTeamRowProps {
  team: WorldCupTeam
  /** The place that the reader gives the team. */
  position: Place | null
  onSelect: (position: Place | null) => void
  disabled?: boolean
}

const PLACES: Place[] = [1, 2, 3]

export function GroupTeamRow({ team, position, onSelect, disabled = false }: GroupTeamRowProps) {
  const { isTablet } = useDeviceCategory()
  const minWidth = CHIP_WIDTH.posBtn[isTablet ? 'tablet' : 'phone']
  return (
    <View style={[styles.row, isTablet && styles.tabletRow]}>
      <TeamFlag teamId={team.id} size={isTablet ? IMAGE_SIZE.flagLg : IMAGE_SIZE.flagMd} />
      <Text numberOfLines={2} style={[styles.name, isTablet && styles.tabletName]}>
        {team.name}
      </Text>
      <View style={[styles.places, disabled && styles.disabled]}>
        {PLACES.map((place) => {
          const isSelected = place === position
          return (
            <Pressable
              key={place}
              role="button"
              aria-label={`Posición ${place}° ${team.name}`}
              aria-pressed={isSelected}
              aria-selected={isSelected}
              disabled={disabled}
              onPress={() => onSelect(isSelected ? null : place)}
              style={styles.place}
            >
              <Text maxFontSizeMultiplier={1.4} style={[styles.chip, { minWidth }, isSelected && styles.selected]}>
                {place}°
              </Text>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  tabletRow: { gap: SPACING.sm },
  name: { flex: 1, color: colors.gris90, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  tabletName: { fontSize: FONT_SIZE.md },
  // The buttons bring their own distance; long names need the room.
  places: { flexDirection: 'row', marginLeft: -SPACING.xs },
  disabled: { opacity: 0.4 },
  // Larger than the chip that is seen, for the thumb's sake.
  place: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  chip: {
    overflow: 'hidden',
    paddingVertical: SPACING.xxsLg,
    borderRadius: RADIUS.md,
    backgroundColor: colors.gris08,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
  selected: { backgroundColor: colors.azulTrevandal, color: colors.white },
})
