import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useScreenFrame } from '@/application/layout/screenFrame'
import { reloadPodcasts, usePodcasts } from '@/application/podcasts/usePodcastStore'
import type { PodcastShow } from '@/domain/entities/podcast'
import type { RootRouteParams } from '@/domain/entities/routes'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { SocialMediaBar } from '@/presentation/layout/SocialMediaBar'
import { ScreenErrorBoundary } from '@/presentation/navigation/SimpleScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, SPACING } from '@/presentation/theme/layoutTokens'
import { HeroPodcastShow } from './HeroPodcastShow'
import { PodcastEpisodeListCard } from './PodcastEpisodeListCard'
import { PodcastLoading } from './PodcastLoading'
import { PodcastHome } from './PodcastHome'

/** One show with its latest episodes. */
export default function PodcastShowPerfil({ route }: { route: { params?: RootRouteParams['PodcastShowPerfil'] } }) {
  const { shows, error } = usePodcasts()
  const wanted = route.params?.showId
  const show = shows?.find(({ _id, showId }) => _id === wanted || showId === wanted)
  useScreenFrame({ title: show?.titulo })
  if (!shows && !error) return <PodcastLoading />
  return (
    <View style={styles.screen}>
      <ScreenContent
        loading={false}
        error={error}
        onRetry={reloadPodcasts}
        failure="No se pudo cargar el programa."
        // A show that is no longer there leads to the others.
        empty={<PodcastHome />}
      >
        {show && (
          <ScreenErrorBoundary screenName="PodcastShowPerfil">
            <Show show={show} />
          </ScreenErrorBoundary>
        )}
      </ScreenContent>
    </View>
  )
}

const Show = ({ show }: { show: PodcastShow }) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <HeroPodcastShow show={show} />
    <View style={styles.episodes}>
      {show.recientes.map((episode) => (
        <PodcastEpisodeListCard key={episode._id} episode={episode} show={show} />
      ))}
      {!show.recientes.length && (
        <Text style={styles.empty}>No hay episodios disponibles para este show en este momento.</Text>
      )}
    </View>
    <SocialMediaBar showLogo />
  </ScrollView>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  episodes: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: SPACING.md },
  empty: {
    padding: 40,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.heading,
    color: colors.gris60,
    textAlign: 'center',
  },
})
