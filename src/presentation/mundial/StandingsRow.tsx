import { StyleSheet, Text, View } from 'react-native'
import type { WorldCupTeam } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, IMAGE_SIZE, SPACING, TABLE_COL } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { TeamCodeLabel } from './TeamCodeLabel'
import { TeamFlag } from './TeamFlag'

interface StandingsRowProps {
  position: number
  team: WorldCupTeam
  /** Under their column titles; the points come last. */
  cells: (number | string)[]
}

/** "+3", "0", "-2" */
export const withSign = (difference: number) => (difference > 0 ? `+${difference}` : String(difference))

/** A team's line in a table. */
export function StandingsRow({ position, team, cells }: StandingsRowProps) {
  const { isTablet } = useDeviceCategory()
  return (
    <View style={[styles.row, isTablet && styles.tabletRow]}>
      <Text maxFontSizeMultiplier={1.2} style={[styles.position, styles.strong]}>
        {position}
      </Text>
      <TeamFlag teamId={team.id} size={flagSize(isTablet)} accessibilityLabel={team.name} />
      <TeamCodeLabel code={team.code} name={team.name} style={styles.team} />
      {cells.map((cell, i) => (
        <Text
          key={i}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.cell, i === cells.length - 1 && styles.strong]}
        >
          {cell}
        </Text>
      ))}
    </View>
  )
}

interface StandingsHeaderProps {
  /** Over the positions. */
  first?: string
  titles: string[]
  /** Stands out from the other titles, as the points do from the other numbers. */
  points?: string
}

/** The column titles over such lines. */
export function StandingsHeader({ first = '', titles, points }: StandingsHeaderProps) {
  const { isTablet } = useDeviceCategory()
  return (
    <View style={[styles.row, isTablet && styles.tabletRow, styles.header]}>
      <Text maxFontSizeMultiplier={1.2} style={[styles.position, styles.strong]}>
        {first}
      </Text>
      <View style={{ width: flagSize(isTablet) }} />
      <Text maxFontSizeMultiplier={1.2} style={[styles.team, styles.title]}>
        Equipo
      </Text>
      {titles.map((title) => (
        <Text key={title} numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.cell, styles.title]}>
          {title}
        </Text>
      ))}
      {points && (
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.cell, styles.strong]}>
          {points}
        </Text>
      )}
    </View>
  )
}

const flagSize = (isTablet: boolean) => (isTablet ? IMAGE_SIZE.flagMd : IMAGE_SIZE.flagSm)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingHorizontal: SPACING.md,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderSutil,
    backgroundColor: colors.white,
  },
  tabletRow: { paddingHorizontal: SPACING.xl },
  header: { minHeight: 32, backgroundColor: colors.gris05 },
  position: { width: SPACING.xl, color: colors.gris90, fontSize: FONT_SIZE.captionLg },
  team: { flex: 1, marginLeft: SPACING.xs },
  cell: {
    width: TABLE_COL.sm,
    color: colors.gris80,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.captionLg,
    textAlign: 'center',
  },
  title: {
    color: colors.gris60,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.xs,
    textTransform: 'uppercase',
  },
  strong: { color: colors.gris90, fontFamily: FONT_FAMILY.bold },
})
