import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { usePodcastAudio } from '@/application/podcasts/usePodcastAudio'
import { newestFirst } from '@/application/podcasts/useEpisodeStore'
import { usePodcastEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import { usePodcastShow } from '@/application/podcasts/usePodcastShows'
import type { PodcastEpisode, PodcastShow } from '@/domain/entities/podcast'
import type { RootRouteParams } from '@/domain/entities/routes'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SocialMediaBar } from '@/presentation/layout/SocialMediaBar'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT } from '@/presentation/theme/layoutTokens'
import { HeroPodcastShow } from './HeroPodcastShow'
import { PodcastEpisodeList } from './PodcastEpisodeList'
import { PodcastHome } from './PodcastHome'

/** One show with its latest episodes. */
export default function PodcastShowPerfil({ route }: { route: { params?: RootRouteParams['PodcastShowPerfil'] } }) {
  // A link brings no more than the show's name.
  const { show: given, showId } = route.params ?? {}
  const show = usePodcastShow(showId ?? given?._id) ?? given
  const { allEpisodes, loading, errorOf, refreshEpisodes } = usePodcastEpisodes()
  const error = errorOf(show?._id ?? showId)
  const title = show?.titulo.toLowerCase()
  const episodes = newestFirst(allEpisodes.filter(({ showTitle }) => showTitle.toLowerCase() === title))
  useScreenFrame({ title: show?.titulo })
  if (loading && !episodes.length) return <ShowLoading />
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={false}
        error={error}
        onRetry={refreshEpisodes}
        errorTitle={`Error: ${error}`}
        failure="No se pudo cargar el programa."
        // A show that is no longer there leads to the others.
        empty={<PodcastHome />}
      >
        {show && (episodes.length > 0 || !error) && (
          <ScreenErrorBoundary screenName="PodcastShowPerfil">
            <Show show={show} episodes={episodes} />
          </ScreenErrorBoundary>
        )}
      </ScreenContent>
    </View>
  )
}

const ShowLoading = () => (
  <View style={[styles.screen, styles.loading]}>
    <ActivityIndicator size="large" color={colors.morado} />
    <Text aria-live="polite" style={styles.loadingText}>
      Cargando información del show...
    </Text>
  </View>
)

function Show({ show, episodes }: { show: PodcastShow; episodes: PodcastEpisode[] }) {
  const { playEpisode } = usePodcastAudio()
  const handleEpisodePress = (episode: PodcastEpisode) => playEpisode(episode, episodes)
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <HeroPodcastShow show={show} />
      {episodes.length ? (
        <PodcastEpisodeList episodes={episodes} showHeader={false} onEpisodePress={handleEpisodePress} />
      ) : (
        <Text style={styles.empty}>No hay episodios disponibles para este show en este momento.</Text>
      )}
      <SocialMediaBar showLogo />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  loading: { alignItems: 'center', justifyContent: 'center', gap: 15 },
  loadingText: { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md, color: colors.morado },
  empty: {
    padding: 40,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.heading,
    color: colors.gris60,
    textAlign: 'center',
  },
})
