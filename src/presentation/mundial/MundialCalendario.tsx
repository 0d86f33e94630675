import { FlashList } from '@shopify/flash-list'
import { replaceEqualDeep } from '@tanstack/react-query'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useCalendario, type CalendarSection } from '@/application/mundial/useCalendario'
import { useMexicoToday } from '@/application/mundial/useMexicoToday'
import { findFixture, useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import { useMundialRounds } from '@/application/mundial/useMundialRounds'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { heading } from '@/presentation/components/heading'
import { useDrawDistance } from '@/presentation/components/useDrawDistance'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { formatRound } from '@/shared/utils/mundialFixtures'
import { CalendarMatchCard, type CalendarMatchCardProps } from './CalendarMatchCard'
import { TabContent } from './TabContent'

interface FixtureRowProps extends Omit<CalendarMatchCardProps, 'fixture'> {
  fixtureId: number
}

type CalendarListRow =
  { type: 'header'; key: string; title: string; date: string } | { type: 'fixture'; key: string; card: FixtureRowProps }

/** All matches, by day or round by round. */
export function MundialCalendario() {
  const [isByRound, setIsByRound] = useState(false)
  const days = useCalendario()
  const rounds = useMundialRounds()
  const { isTablet } = useDeviceCategory()
  const room = isTablet ? styles.tabletChips : styles.chips

  const rows = isByRound ? rowsOfRound(rounds.fixturesByRound) : rowsOfDays(days.sections)
  const { isLoading, error, refetch } = isByRound && !rounds.rounds.length ? rounds : days

  return (
    <View style={styles.tab}>
      <View style={room}>
        <Chip label="Por fecha" isSelected={!isByRound} onPress={() => setIsByRound(false)} />
        <Chip label="Por ronda" isSelected={isByRound} onPress={() => setIsByRound(true)} />
      </View>
      {isByRound && rounds.rounds.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.rounds}
          contentContainerStyle={room}
        >
          {rounds.rounds.map((round) => (
            <Chip
              key={round}
              label={formatRound(round)}
              isSelected={round === rounds.selectedRound}
              onPress={() => rounds.setSelectedRound(round)}
            />
          ))}
        </ScrollView>
      )}
      <TabContent loading={isLoading} error={error} onRetry={refetch} failure="No pudimos cargar el calendario.">
        {rows.length > 0 && <CalendarList key={isByRound ? rounds.selectedRound : 'days'} rows={rows} />}
      </TabContent>
    </View>
  )
}

function CalendarList(props: { rows: CalendarListRow[] }) {
  const rows = useUnchanged(props.rows)
  const drawDistance = useDrawDistance()
  const [today] = useState(useMexicoToday())
  const start = rows.findIndex((row) => row.type === 'header' && row.date >= today)
  return (
    <FlashList
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={({ item }) =>
        item.type === 'header' ? (
          <Text {...heading(2)} style={styles.day}>
            {item.title}
          </Text>
        ) : (
          <FixtureRow {...item.card} />
        )
      }
      drawDistance={drawDistance}
      initialScrollIndex={Math.max(0, start)}
      contentContainerStyle={styles.list}
    />
  )
}

/** The very same rows while they say the same, so that news of a match draws its own row and not all of them. */
function useUnchanged(rows: CalendarListRow[]) {
  const [held, setHeld] = useState(rows)
  const unchanged = replaceEqualDeep(held, rows)
  if (unchanged !== held) setHeld(unchanged)
  return unchanged
}

function FixtureRow({ fixtureId, ...frame }: FixtureRowProps) {
  const fixture = useMundialLiveStore((state) => findFixture(state, fixtureId))
  return fixture && <CalendarMatchCard fixture={fixture} {...frame} />
}

interface ChipProps {
  label: string
  isSelected: boolean
  onPress: () => void
}

function Chip({ label, isSelected, onPress }: ChipProps) {
  return (
    <Pressable role="button" aria-pressed={isSelected} aria-selected={isSelected} onPress={onPress} style={styles.chip}>
      <Text maxFontSizeMultiplier={1.4} style={[styles.chipLabel, isSelected && styles.selectedLabel]}>
        {label}
      </Text>
    </Pressable>
  )
}

const fixtureRow = ({ id }: WorldCupFixture, frame: Omit<FixtureRowProps, 'fixtureId'>): CalendarListRow => ({
  type: 'fixture',
  key: `f_${id}`,
  card: { fixtureId: id, ...frame },
})

const rowsOfDays = (sections: CalendarSection[]) =>
  sections.flatMap(({ title, date, data }): CalendarListRow[] => [
    { type: 'header', key: `h_${date}`, title, date },
    ...data.map((fixture, i) => fixtureRow(fixture, { isGroupFirst: i === 0, isGroupLast: i === data.length - 1 })),
  ])

/** Each in a frame of its own. */
const rowsOfRound = (fixtures: WorldCupFixture[]) =>
  fixtures.map((fixture) => fixtureRow(fixture, { isGroupFirst: true, isGroupLast: true, showsDay: true }))

const styles = StyleSheet.create({
  tab: { flex: 1 },
  chips: { flexDirection: 'row', gap: SPACING.xs, paddingHorizontal: SPACING.md },
  tabletChips: { flexDirection: 'row', gap: SPACING.xs, paddingHorizontal: SPACING.xl },
  rounds: { flexGrow: 0 },
  chip: { minHeight: 48, justifyContent: 'center' },
  chipLabel: {
    paddingHorizontal: SPACING.sm,
    paddingVertical: SPACING.xs,
    borderRadius: RADIUS.md,
    overflow: 'hidden',
    backgroundColor: colors.mundialNavBg,
    color: colors.gris70,
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.captionLg,
  },
  selectedLabel: { backgroundColor: colors.azulTrevandal, color: colors.white },
  list: { paddingBottom: SPACING.xxl },
  day: {
    marginBottom: SPACING.xs,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.azulTrevandal,
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    textTransform: 'uppercase',
  },
})
