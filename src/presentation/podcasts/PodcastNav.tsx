import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native'
import { newestFirst } from '@/application/podcasts/useEpisodeStore'
import { useHeldEpisodes } from '@/application/podcasts/usePodcastEpisodes'
import { usePodcastShows } from '@/application/podcasts/usePodcastShows'
import type { PodcastEpisode } from '@/domain/entities/podcast'
import { StaleDataBanner } from '@/presentation/components/StaleDataBanner'
import { createNavBarStyles } from '@/presentation/layout/tabbar/navBarStyles'
import { useTabInView } from '@/presentation/layout/tabbar/useTabInView'

const RECENT = 'recientes'

/** Chooses the carousel's episodes: what is new in every show, or one show's own. */
export function PodcastNav({ onFilterChange }: { onFilterChange: (episodes: PodcastEpisode[]) => void }) {
  const { shows } = usePodcastShows()
  const { episodes, allEpisodes, loading, errorOf, refreshEpisodes } = useHeldEpisodes()
  const { width } = useWindowDimensions()
  const { styles } = createNavBarStyles(width)
  const [chosen, setChosen] = useState(RECENT)
  const show = shows.find(({ _id }) => _id === chosen)
  const active = show ? chosen : RECENT
  const { listProps, onTabLayout } = useTabInView({ key: active })
  const tabs = [{ key: RECENT, label: 'Recientes' }, ...shows.map(({ _id, titulo }) => ({ key: _id, label: titulo }))]

  const chosenEpisodes = show ? newestFirst(allEpisodes.filter(({ showTitle }) => showTitle === show.titulo)) : episodes
  const handOver = useEffectEvent(() => onFilterChange(chosenEpisodes))
  // New episodes reach the carousel as well, before it is drawn without them.
  useLayoutEffect(() => handOver(), [active, allEpisodes])

  return (
    <>
      <View style={styles.container}>
        <ScrollView
          {...listProps}
          horizontal
          role="tablist"
          aria-label="Programas"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.scrollContent}
        >
          {tabs.map(({ key, label }) => (
            <Pressable
              key={key}
              role="tab"
              aria-selected={key === active}
              onPress={() => setChosen(key)}
              onLayout={({ nativeEvent }) => onTabLayout(key, nativeEvent.layout)}
              style={({ pressed }) => [styles.tab, pressed && styles.tabPressed]}
            >
              <View style={[styles.underline, key === active && styles.underlineActive]}>
                <Text numberOfLines={1} style={[styles.tabText, key === active && styles.tabTextActive]}>
                  {label}
                </Text>
              </View>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      <StaleDataBanner
        visible={!chosenEpisodes.length && !!errorOf(active)}
        message="No se pudieron cargar los episodios de este programa."
        onRetry={() => void refreshEpisodes()}
        isRetrying={loading}
      />
    </>
  )
}
