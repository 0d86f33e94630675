import { StyleSheet, Text, View } from 'react-native'
import type { WorldCupFixture, WorldCupTeam } from '@/domain/entities/mundial'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { getPathFromState } from '@/presentation/navigation/addresses'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  IMAGE_SIZE,
  MIN_ROW_HEIGHT,
  RADIUS,
  SPACING,
  TABLE_COL,
} from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { formatRound, formatTimeCDMX, scoreOf } from '@/shared/utils/mundialFixtures'
import { MatchStatusBadge } from './MatchStatusBadge'
import { ScoreBadge } from './ScoreBadge'
import { TeamCodeLabel } from './TeamCodeLabel'
import { TeamFlag } from './TeamFlag'

interface MatchCardProps {
  fixture: WorldCupFixture
  /** Without it the card only shows the match. */
  onPress?: () => void
}

/** A match on one row: home, score and status, away. */
export function MatchCard({ fixture, onPress }: MatchCardProps) {
  const { isTablet } = useDeviceCategory()
  const { id, teams, status, elapsed, timestamp, round } = fixture
  const score = scoreOf(fixture)
  const flagSize = isTablet ? IMAGE_SIZE.flagXl : IMAGE_SIZE.flagMd
  const card = [styles.card, isTablet && styles.tabletCard]

  const content = (
    <>
      <Side team={teams.home} flagSize={flagSize} />
      <View style={styles.centre}>
        {score && <ScoreBadge score={score} />}
        <MatchStatusBadge status={status} elapsed={elapsed} localTime={formatTimeCDMX(timestamp)} />
        <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.round}>
          {formatRound(round)}
        </Text>
      </View>
      <Side team={teams.away} flagSize={flagSize} isAway />
    </>
  )
  if (!onPress) return <View style={card}>{content}</View>
  return (
    <PressableLink
      href={getPathFromState({ routes: [{ name: 'MundialMatchCenter', params: { fixtureId: id } }] })}
      aria-label={`${teams.home.name} vs ${teams.away.name}`}
      onPress={onPress}
      style={({ pressed }) => [card, pressed && styles.pressed]}
    >
      {content}
    </PressableLink>
  )
}

function Side({ team, flagSize, isAway = false }: { team: WorldCupTeam; flagSize: number; isAway?: boolean }) {
  return (
    <View style={[styles.side, isAway && styles.away]}>
      <TeamFlag teamId={team.id} size={flagSize} accessibilityLabel={team.name} />
      <TeamCodeLabel code={team.code} name={team.name} style={isAway ? styles.awayName : styles.homeName} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_ROW_HEIGHT.matchCard,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: RADIUS.md,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderSutil,
    backgroundColor: colors.white,
  },
  tabletCard: { paddingHorizontal: SPACING.lg },
  pressed: { backgroundColor: colors.gris05 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  away: { flexDirection: 'row-reverse' },
  homeName: { flex: 1 },
  awayName: { flex: 1, textAlign: 'right' },
  centre: { minWidth: TABLE_COL.scorePair, alignItems: 'center', paddingHorizontal: SPACING.xxs },
  round: { color: colors.gris60, fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.xs },
})
