import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { FixtureLineup, LineupPlayer } from '@/domain/entities/mundial'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'

/** Both teams, side by side. */
export function MatchLineups({ lineups }: { lineups: FixtureLineup[] }) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {lineups.slice(0, 2).map((lineup) => (
        <Lineup key={lineup.team.id} lineup={lineup} />
      ))}
    </ScrollView>
  )
}

function Lineup({ lineup: { team, formation, startXI, substitutes } }: { lineup: FixtureLineup }) {
  return (
    <View style={styles.column}>
      <Text {...heading(2)} numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.team}>
        {team.name}
      </Text>
      {formation && <Text style={styles.formation}>{formation}</Text>}
      <Text style={styles.label}>Once inicial</Text>
      {startXI.map((player, i) => (
        <Player key={player.id ?? i} player={player} />
      ))}
      {substitutes.length > 0 && <Text style={styles.label}>Suplentes</Text>}
      {substitutes.map((player, i) => (
        <Player key={player.id ?? i} player={player} isSubstitute />
      ))}
    </View>
  )
}

function Player({ player: { number, name }, isSubstitute = false }: { player: LineupPlayer; isSubstitute?: boolean }) {
  return (
    <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={[styles.player, isSubstitute && styles.substitute]}>
      {number}. {name}
    </Text>
  )
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', gap: SPACING.md, padding: SPACING.md, paddingBottom: SPACING.xxl },
  column: { flex: 1 },
  team: { color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  formation: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  label: {
    marginTop: SPACING.sm,
    marginBottom: SPACING.xxs,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.xs,
    textTransform: 'uppercase',
  },
  player: {
    color: colors.gris90,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.heading,
  },
  substitute: { color: colors.gris60 },
})
