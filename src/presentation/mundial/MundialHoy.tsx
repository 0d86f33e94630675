import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { useIsFirstLoad, useTodayStatus } from '@/application/mundial/useMundialLive'
import { findFixture, useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import { useMundialNoticias } from '@/application/mundial/useMundialNoticias'
import { useReconnect } from '@/application/network/connection'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  LETTER_SPACING,
  RADIUS,
  SPACING,
} from '@/presentation/theme/layoutTokens'
import { useDeviceCategory } from '@/presentation/theme/useDeviceCategory'
import { LiveDot } from './LiveDot'
import { MatchCard } from './MatchCard'
import { MundialNoticiasList } from './MundialNoticiasList'

export interface MatchListProps {
  onMatchPress: (fixtureId: number) => void
}

/** What is played now, today and next, and the news of the World Cup. */
export function MundialHoy({ onMatchPress }: MatchListProps) {
  const { results, loading, error, retry } = useMundialNoticias()
  useReconnect(() => {
    if (error) retry()
  })
  return (
    <MundialNoticiasList
      results={results}
      loading={loading}
      error={error}
      ListHeaderComponent={<Matches onMatchPress={onMatchPress} />}
    />
  )
}

const idsOf = (fixtures: WorldCupFixture[]) => fixtures.map(({ id }) => id)

/** Follows only which matches there are; each row follows its own. */
function Matches({ onMatchPress }: MatchListProps) {
  const live = useMundialLiveStore(useShallow(({ liveFixtures }) => idsOf(liveFixtures)))
  const today = useMundialLiveStore(useShallow(({ todayFixtures }) => idsOf(todayFixtures)))
  const next = useMundialLiveStore(useShallow(({ nextFixtures }) => idsOf(nextFixtures)))
  // Until all matches are there the news lie below the screen, or each list would push them down.
  const isGrowing = useIsFirstLoad() && !next.length
  const { height } = useWindowDimensions()
  const { isTablet } = useDeviceCategory()
  const room = isTablet && styles.tabletRoom

  const rowsOf = (ids: number[]) =>
    ids.map((id) => <FixtureRow key={id} fixtureId={id} onPress={() => onMatchPress(id)} />)

  return (
    <>
      <View style={isGrowing && { minHeight: height }}>
        {live.length > 0 && (
          <View style={styles.live}>
            <View style={[styles.liveTitle, room]}>
              <LiveDot />
              <Text {...heading(2)} style={styles.liveLabel}>
                EN VIVO
              </Text>
            </View>
            {rowsOf(live)}
          </View>
        )}
        {(!isGrowing || live.length + today.length > 0) && (
          <Text {...heading(2)} style={[styles.header, room]}>
            Hoy
          </Text>
        )}
        {today.length ? rowsOf(today) : <NoMatches />}
        {next.length > 0 && (
          <Text {...heading(2)} style={[styles.header, room]}>
            Próximos Partidos
          </Text>
        )}
        {rowsOf(next)}
      </View>
      <Text {...heading(2)} style={[styles.header, styles.newsHeader, room]}>
        Noticias del Mundial
      </Text>
    </>
  )
}

/** No match today, or no answer yet. */
function NoMatches() {
  const { isLoading, isKnown, retry } = useTodayStatus()
  const { isTablet } = useDeviceCategory()
  if (isLoading) return <ActivityIndicator color={colors.azulTrevandal} aria-label="Cargando" style={styles.spinner} />
  return (
    <View style={[styles.empty, isTablet && styles.tabletEmpty]}>
      <Text style={styles.emptyText}>
        {isKnown ? 'No hay partidos programados para hoy.' : 'No pudimos cargar los partidos de hoy.'}
      </Text>
      {!isKnown && (
        <Pressable role="button" onPress={() => void retry()} style={styles.retry}>
          <Text style={styles.retryText}>Intentar de nuevo</Text>
        </Pressable>
      )}
    </View>
  )
}

function FixtureRow({ fixtureId, onPress }: { fixtureId: number; onPress: () => void }) {
  const fixture = useMundialLiveStore((state) => findFixture(state, fixtureId))
  return fixture ? <MatchCard fixture={fixture} onPress={onPress} /> : null
}

const styles = StyleSheet.create({
  live: { marginBottom: SPACING.xs, backgroundColor: colors.white },
  liveTitle: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING.md, paddingVertical: SPACING.xs },
  liveLabel: {
    paddingHorizontal: SPACING.xs,
    paddingVertical: SPACING.xxxs,
    borderRadius: RADIUS.sm,
    overflow: 'hidden',
    backgroundColor: colors.rojoMinuto,
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.caption,
  },
  header: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.azulTrevandal,
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
    letterSpacing: LETTER_SPACING.uppercase,
    textTransform: 'uppercase',
  },
  newsHeader: {
    marginTop: SPACING.xs,
    marginBottom: SPACING.sm,
    borderTopWidth: BORDER_WIDTH.hairline,
    borderTopColor: colors.gris15,
    backgroundColor: colors.gris05,
    color: colors.azulTrevandal,
  },
  tabletRoom: { paddingHorizontal: SPACING.lg },
  spinner: { margin: SPACING.lg },
  empty: { alignItems: 'center', padding: SPACING.lg },
  emptyText: {
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
  tabletEmpty: { padding: SPACING.xl },
  retry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: SPACING.md },
  retryText: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.sm },
})
