import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { reloadPodcasts, usePodcasts } from '@/application/podcasts/usePodcastStore'
import type { PodcastShow } from '@/domain/entities/podcast'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SvgPodcastIcon } from '@/presentation/icons/SvgPodcastIcon'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { useType } from '@/presentation/theme/useType'
import { PodcastCarrousel, type PodcastCard } from './PodcastCarrousel'
import { PodcastLoading } from './PodcastLoading'
import { PodcastNav } from './PodcastNav'
import { PodcastShowsHome } from './PodcastShowsHome'

/** The newspaper's podcasts: what is new, and every programme. */
export function PodcastHome() {
  const { shows, error } = usePodcasts()
  if (!shows && !error) return <PodcastLoading />
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={false}
        error={error}
        onRetry={reloadPodcasts}
        failure="No se pudieron cargar los podcasts."
      >
        {shows && (
          <ScreenErrorBoundary screenName="PodcastScreen">
            <Podcasts shows={shows} />
          </ScreenErrorBoundary>
        )}
      </ScreenContent>
    </View>
  )
}

function Podcasts({ shows }: { shows: PodcastShow[] }) {
  const type = useType()
  const [chosen, setChosen] = useState<string>()
  const show = shows.find(({ _id }) => _id === chosen)
  const cards = useMemo(() => (show ? episodesOf(show) : latestOf(shows)), [show, shows])

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh onRefresh={reloadPodcasts} title="Actualizando podcasts..." />}
    >
      <View style={styles.header}>
        <SvgPodcastIcon width={32} height={32} />
        <Text {...heading(1)} style={[styles.title, type(FONT_SIZE.xxl)]}>
          Podcasts
        </Text>
      </View>
      <PodcastNav shows={shows} chosen={show?._id} onChoose={setChosen} />
      <PodcastCarrousel cards={cards} />
      <PodcastShowsHome shows={shows} />
    </ScrollView>
  )
}

const episodesOf = (show: PodcastShow) => show.recientes.map((episode) => ({ show, episode }))

/** The latest episode of every show, among the shows themselves. */
const latestOf = (shows: PodcastShow[]) =>
  shows
    .flatMap((show): PodcastCard[] => [...episodesOf(show).slice(0, 1), { show }])
    .sort((a, b) => dateOf(b) - dateOf(a))

/** A show that has not said when it changed last is new. */
const dateOf = ({ show, episode }: PodcastCard) =>
  episode ? episode.publishDate.timestamp : Date.parse(show.lastEditedDate) || Date.now()

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 100 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    padding: SPACING.lg,
    paddingBottom: SPACING.xs,
  },
  title: { fontFamily: FONT_FAMILY.display, color: colors.black },
})
