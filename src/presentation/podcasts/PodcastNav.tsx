import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native'
import type { PodcastShow } from '@/domain/entities/podcast'
import { createNavBarStyles } from '@/presentation/layout/tabbar/navBarStyles'
import { useTabInView } from '@/presentation/layout/tabbar/useTabInView'

const RECENT = 'recientes'

interface PodcastNavProps {
  shows: PodcastShow[]
  /** A show's id; undefined for what is new in all of them. */
  chosen?: string
  onChoose: (id?: string) => void
}

/** What is new, or the episodes of one show. */
export function PodcastNav({ shows, chosen, onChoose }: PodcastNavProps) {
  const { width } = useWindowDimensions()
  const { styles } = createNavBarStyles(width)
  const active = chosen ?? RECENT
  const { listProps, onTabLayout } = useTabInView({ key: active })
  const tabs = [{ key: RECENT, label: 'Recientes' }, ...shows.map(({ _id, titulo }) => ({ key: _id, label: titulo }))]

  return (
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
            onPress={() => onChoose(key === RECENT ? undefined : key)}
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
  )
}
