import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { GROUP_LETTERS, isGroupComplete, pickOf, placeOf, withTeamAt } from '@/application/mundial/quiniela/picks'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import type { GroupPrediction } from '@/domain/entities/quiniela'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, CHIP_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { GroupTeamRow } from './GroupTeamRow'

interface GroupPickerProps {
  /** The groups' tables, group A first. */
  standings: WorldCupStanding[][]
  picks: GroupPrediction[]
  isReadOnly: boolean
  onPick: (pick: GroupPrediction) => void
  /** Which two groups are shown: 0 for A and B. */
  pair: number
  onPairChange: (pair: number) => void
  /** Stands between the letters and the groups. */
  children?: ReactNode
}

/** The twelve groups, two at a time, with a place to choose for each team. */
export function GroupPicker({ standings, picks, isReadOnly, onPick, pair, onPairChange, children }: GroupPickerProps) {
  const { isTablet } = useDeviceCategory()
  return (
    <>
      <View>
        {[0, 1].map((row) => (
          <View key={row} style={styles.letters}>
            {GROUP_LETTERS.map((letter, i) => {
              if (i % 2 !== row) return null
              const ownPair = Math.floor(i / 2)
              const isSelected = ownPair === pair
              const chip = [
                styles.letter,
                { minWidth: CHIP_WIDTH.groupChip[isTablet ? 'tablet' : 'phone'] },
                isSelected && styles.selectedLetter,
                isGroupComplete(picks, letter) && styles.completeLetter,
              ]
              return (
                <Pressable
                  key={letter}
                  role="button"
                  aria-label={`Grupo ${letter}`}
                  aria-pressed={isSelected}
                  aria-selected={isSelected}
                  onPress={() => onPairChange(ownPair)}
                  style={styles.letterButton}
                >
                  <Text maxFontSizeMultiplier={1.4} style={chip}>
                    {letter}
                  </Text>
                </Pressable>
              )
            })}
          </View>
        ))}
      </View>
      {children}
      <View style={[styles.groups, isTablet && styles.tabletGroups]}>
        {GROUP_LETTERS.slice(2 * pair, 2 * pair + 2).map((letter, i) => (
          <View key={letter} style={[styles.group, isTablet && styles.tabletGroup]}>
            <Text {...heading(3)} style={styles.groupTitle}>
              Grupo {letter}
            </Text>
            {(standings[2 * pair + i] ?? []).map(({ team }) => (
              <GroupTeamRow
                key={team.id}
                team={team}
                position={placeOf(pickOf(picks, letter), team.code)}
                disabled={isReadOnly}
                onSelect={(place) => onPick(withTeamAt(picks, letter, team.code, place))}
              />
            ))}
          </View>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  letters: { flexDirection: 'row' },
  letterButton: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  letter: {
    overflow: 'hidden',
    paddingVertical: SPACING.xxsLg,
    borderWidth: BORDER_WIDTH.medium,
    borderColor: colors.gris15,
    borderRadius: RADIUS.md,
    backgroundColor: colors.gris05,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
  selectedLetter: {
    borderColor: colors.azulTrevandal,
    backgroundColor: colors.white,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
  },
  completeLetter: { backgroundColor: colors.successDark, color: colors.white, fontFamily: FONT_FAMILY.bold },
  groups: { gap: SPACING.sm },
  tabletGroups: { flexDirection: 'row' },
  group: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.sm,
    borderWidth: BORDER_WIDTH.thin,
    borderColor: colors.gris15,
    borderRadius: RADIUS.lg,
  },
  tabletGroup: { flex: 1 },
  groupTitle: {
    marginBottom: SPACING.xxs,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    textTransform: 'uppercase',
  },
})
