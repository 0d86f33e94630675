import { useMemo, useState } from 'react'
import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { useHeldEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import { usePodcastShows } from '@/application/podcasts/usePodcastShows'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import { heading } from '@/presentation/components/heading'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SvgPodcastIcon } from '@/presentation/icons/SvgPodcastIcon'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { PodcastCarrousel } from './PodcastCarrousel'
import { PodcastLoading } from './PodcastLoading'
import { PodcastNav } from './PodcastNav'
import { createPodcastScreenStyles } from './podcastScreenStyles'
import { PodcastShowsHome } from './PodcastShowsHome'

/** The newspaper's podcasts: what is new, and every programme. */
export function PodcastHome() {
  const { allEpisodes, loading, error, refreshEpisodes } = useHeldEpisodes()
  const styles = useStyles()
  if (loading && !allEpisodes.length) return <PodcastLoading />
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={false}
        error={error}
        onRetry={refreshEpisodes}
        errorTitle={`Error: ${error}`}
        failure="No se pudieron cargar los podcasts."
      >
        {(allEpisodes.length > 0 || !error) && (
          <ScreenErrorBoundary screenName="PodcastScreen">
            <Podcasts onRefresh={refreshEpisodes} />
          </ScreenErrorBoundary>
        )}
      </ScreenContent>
    </View>
  )
}

function Podcasts({ onRefresh }: { onRefresh: () => Promise<void> }) {
  const styles = useStyles()
  const { shows } = usePodcastShows()
  const sortedShows = useMemo(() => [...shows].sort((a, b) => timeOf(b) - timeOf(a)), [shows])
  const [episodes, setEpisodes] = useState<PodcastEpisode[]>([])

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh onRefresh={onRefresh} title="Actualizando podcasts..." />}
    >
      <View style={styles.header}>
        <SvgPodcastIcon width={32} height={32} />
        <Text {...heading(1)} style={styles.title}>
          Podcasts
        </Text>
      </View>
      <PodcastNav onFilterChange={setEpisodes} />
      <PodcastCarrousel data={episodes} shows={sortedShows} showHeader={false} mixContent />
      <PodcastShowsHome shows={sortedShows} />
    </ScrollView>
  )
}

const useStyles = () =>
  createPodcastScreenStyles(useWindowDimensions().width, useFontSizeStore(selectFontSizeMultiplier))

const timeOf = ({ lastEditedDate }: PodcastShow) => Date.parse(lastEditedDate) || 0
