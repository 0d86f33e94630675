import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { FixtureEvent } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING, TABLE_COL } from '@/presentation/theme/layoutTokens'
import { getMatchEventIcon, getVarDetailLabel } from './matchLabels'

/** What happened in a match, minute by minute. */
export function MatchEvents({ events }: { events: FixtureEvent[] }) {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {events.map((event, i) => (
        <EventRow key={`${event.time.elapsed}_${i}`} event={event} />
      ))}
    </ScrollView>
  )
}

function EventRow({ event: { time, team, player, assist, type, detail } }: { event: FixtureEvent }) {
  return (
    <View style={styles.row}>
      <Text style={styles.minute}>{time.elapsed ?? ''}&apos;</Text>
      <Text style={styles.icon}>{getMatchEventIcon(type, detail)}</Text>
      <View style={styles.texts}>
        <Text style={styles.player}>{player.name}</Text>
        {assist.name && <Text style={styles.detail}>Asistencia: {assist.name}</Text>}
        {type === 'Var' && detail.trim() !== '' && <Text style={styles.detail}>VAR: {getVarDetailLabel(detail)}</Text>}
      </View>
      <Text style={styles.team}>{team.name}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: SPACING.xxl },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    minHeight: 48,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderSutil,
  },
  minute: { minWidth: TABLE_COL.md, color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
  icon: { fontSize: FONT_SIZE.md },
  texts: { flex: 1 },
  player: { color: colors.gris90, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  detail: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.caption },
  team: {
    maxWidth: '30%',
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.caption,
    textAlign: 'right',
  },
})
