import type { PropsWithChildren } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { WorldCupFixture, WorldCupTeam } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  IMAGE_SIZE,
  MIN_ROW_HEIGHT,
  RADIUS,
  SHADOWS,
  SPACING,
  TABLE_COL,
} from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { formatDayCDMX, formatTimeCDMX, scoreOf } from '@/shared/utils/mundialFixtures'
import { MatchStatusBadge } from './MatchStatusBadge'
import { ScoreBadge } from './ScoreBadge'
import { TeamCodeLabel } from './TeamCodeLabel'
import { TeamFlag } from './TeamFlag'

export interface CalendarMatchCardProps {
  fixture: WorldCupFixture
  /** The matches of a day stand in one frame. */
  isGroupFirst: boolean
  isGroupLast: boolean
  /** Where no title names the day. */
  showsDay?: boolean
}

export function CalendarMatchCard({ fixture, isGroupFirst, isGroupLast, showsDay }: CalendarMatchCardProps) {
  const { isTablet } = useDeviceCategory()
  const { teams, status, elapsed, timestamp, venue } = fixture
  const score = scoreOf(fixture)
  return (
    <View
      style={[styles.card, isTablet && styles.tabletCard, isGroupFirst && styles.first, isGroupLast && styles.last]}
    >
      <TeamLine team={teams.home} isTablet={isTablet}>
        {score ? <ScoreBadge score={score} /> : <Text style={styles.time}>{formatTimeCDMX(timestamp)}</Text>}
      </TeamLine>
      <Text style={styles.versus}>{showsDay ? `vs · ${formatDayCDMX(timestamp)}` : 'vs'}</Text>
      <TeamLine team={teams.away} isTablet={isTablet}>
        <MatchStatusBadge status={status} elapsed={elapsed} />
        <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.venue}>
          · {venue.name}
        </Text>
      </TeamLine>
    </View>
  )
}

interface TeamLineProps extends PropsWithChildren {
  team: WorldCupTeam
  isTablet: boolean
}

/** A team, and at the other end what there is to say of the match. */
function TeamLine({ team: { id, name, code }, isTablet, children }: TeamLineProps) {
  return (
    <View style={styles.line}>
      <TeamFlag teamId={id} size={isTablet ? IMAGE_SIZE.flagLg : IMAGE_SIZE.flag} accessibilityLabel={name} />
      <TeamCodeLabel code={code} name={name} style={styles.name} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    minHeight: MIN_ROW_HEIGHT.matchCard,
    marginHorizontal: SPACING.md,
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderColor: colors.borderSutil,
    borderLeftWidth: BORDER_WIDTH.thin,
    borderRightWidth: BORDER_WIDTH.thin,
    borderTopWidth: BORDER_WIDTH.hairline,
    backgroundColor: colors.white,
  },
  tabletCard: { marginHorizontal: SPACING.xl, paddingHorizontal: SPACING.lg },
  first: { borderTopWidth: BORDER_WIDTH.thin, borderTopLeftRadius: RADIUS.md, borderTopRightRadius: RADIUS.md },
  last: {
    ...SHADOWS.card,
    marginBottom: SPACING.sm,
    borderBottomWidth: BORDER_WIDTH.thin,
    borderBottomLeftRadius: RADIUS.md,
    borderBottomRightRadius: RADIUS.md,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs },
  // Of venue and team, the venue gives way.
  name: { flex: 1, minWidth: TABLE_COL.calendarRight, marginLeft: SPACING.xxs },
  versus: {
    marginLeft: SPACING.xs,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.xxs,
  },
  time: { color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  venue: {
    flexShrink: 1,
    maxWidth: '45%',
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.caption,
  },
})
