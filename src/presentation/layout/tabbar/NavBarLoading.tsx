import { useIsFetching } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { contentListQueryKeys } from '@/application/contenido/contentLists'
import { useNavBarStore } from '@/application/layout/useNavBarStore'
import { colors } from '@/presentation/theme/colors'

const BLOCKS = [0, 1, 2, 3, 4]

/** Grey blocks that light up one after the other, in place of tabs that are still on their way. */
export function NavBarLoading() {
  const [progress] = useState(() => new Animated.Value(0))
  const fetchNavBarData = useNavBarStore((state) => state.fetchNavBarData)
  const areArticlesLoading = useIsFetching({ queryKey: contentListQueryKeys.all }) > 0

  // Tabs that did not come have no button to try again: they are asked for once the articles are there, and once more
  // after a request that was still on its way by then.
  useEffect(() => {
    if (!areArticlesLoading) void fetchNavBarData().then(fetchNavBarData)
  }, [areArticlesLoading, fetchNavBarData])

  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: 1200, easing: Easing.linear, useNativeDriver: true }),
    )
    sweep.start()
    return () => sweep.stop()
  }, [progress])

  return (
    <View style={styles.row}>
      {BLOCKS.map((i) => {
        const opacity = progress.interpolate({
          inputRange: [i / BLOCKS.length, (i + 1) / BLOCKS.length],
          outputRange: [0.5, 1],
          extrapolate: 'clamp',
        })
        return <Animated.View key={i} style={[styles.block, { opacity }]} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  block: { width: 70, height: 20, borderRadius: 2, backgroundColor: colors.grisbase },
})
