import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFrameStore, useRouteKey, useScreenFrame } from '@/application/layout/screenFrame'
import { prepareEpisode } from '@/application/podcasts/playEpisode'
import { usePodcastEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import type { RootRouteParams } from '@/domain/entities/routes'
import { AudioPlayerContent } from '@/presentation/audio/AudioPlayerContent'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { colors } from '@/presentation/theme/colors'
import { PodcastHome } from './PodcastHome'

/** One episode, to which a link led. It waits for the reader to start it. */
export default function PodcastPlayerScreen({ route }: { route: { params: RootRouteParams['PodcastPlayerScreen'] } }) {
  const navigation = useNavigation()
  const { allEpisodes, loading, error, refreshEpisodes, getEpisodesByShow } = usePodcastEpisodes()
  const routeKey = useRouteKey()
  const isInFront = useFrameStore(({ front }) => front.key === routeKey)
  useScreenFrame({ ad: { screen: 'podcast', seccion: 'audio_player' } })

  const episodeId = route.params?.episodeId
  const episode = allEpisodes.find(({ _id }) => _id === episodeId)
  // Whatever the last place played has been ended by then.
  useEffect(() => {
    if (isInFront && episode) prepareEpisode(episode, getEpisodesByShow(episode.showTitle))
  }, [isInFront, episode, getEpisodesByShow])

  const close = () => (navigation.canGoBack() ? navigation.goBack() : handleNavigate('PodcastScreen', navigation))
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={loading}
        error={error}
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
