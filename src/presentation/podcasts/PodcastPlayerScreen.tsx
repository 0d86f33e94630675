import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAdSlotConfig } from '@/application/ads/AdSlotProvider'
import { useAudio } from '@/application/audio/useAudio'
import { useFrameStore, useRouteKey } from '@/application/layout/screenFrame'
import { prepareEpisode } from '@/application/podcasts/usePodcastAudio'
import { usePodcastEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import type { RootRouteParams } from '@/domain/entities/routes'
import { AudioPlayerContent } from '@/presentation/audio/AudioPlayerContent'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { PodcastHome } from './PodcastHome'

/** One episode. When a link led to it, it waits for the reader to start it. */
export default function PodcastPlayerScreen({ route }: { route: { params: RootRouteParams['PodcastPlayerScreen'] } }) {
  const navigation = useNavigation()
  const { allEpisodes, loading, errorOf, refreshEpisodes, getEpisodesByShow } = usePodcastEpisodes()
  const routeKey = useRouteKey()
  const isInFront = useFrameStore(({ front }) => front.key === routeKey)
  useAdSlotConfig({ screen: 'podcast', seccion: 'audio_player' })

  const { episode: chosen, allEpisodes: around, episodeId } = route.params ?? {}
  const [linked, setLinked] = useState<PodcastEpisode>()
  const found = linked?._id === episodeId ? linked : allEpisodes.find(({ _id }) => _id === episodeId)
  // Newer episodes would begin it afresh, or take it away, while the reader listens.
  if (found !== linked) setLinked(found)
  const episode = chosen ?? found
  const isStarted = useRef(false)
  // Whatever the last place played has been ended by then.
  useEffect(() => {
    if (!isInFront || !episode) return
    prepareEpisode(episode, around ?? getEpisodesByShow(episode.showTitle))
    if (!chosen?.audio || isStarted.current) return
    isStarted.current = true
    useAudio.getState().play()
  }, [isInFront, episode, chosen, around, getEpisodesByShow])

  const close = () => (navigation.canGoBack() ? navigation.goBack() : handleNavigate('PodcastScreen', navigation))
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={loading}
        // A link does not say whose episode it names.
        error={errorOf()}
        onRetry={refreshEpisodes}
        failure="No se pudo cargar el episodio."
        staleBanner={false}
        empty={<PodcastHome />}
      >
        {episode && <AudioPlayerContent onClose={close} />}
      </ScreenContent>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.black } })
