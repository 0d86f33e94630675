import { useEffect, useState } from 'react'
import { Animated, Easing, ScrollView, useWindowDimensions } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { createAnimatedListStyles, EventKinds, MS_PER_POINT } from './eventKinds'

/** The kinds of events, running past without an end for as long as somebody can see them. */
export function AnimatedList({ isRunning = true }: { isRunning?: boolean }) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createAnimatedListStyles(width, multiplier)
  const [rowWidth, setRowWidth] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (!rowWidth || !isRunning) return
    const run = Animated.loop(
      Animated.timing(offset, {
        toValue: -rowWidth / 2,
        duration: (rowWidth / 2) * MS_PER_POINT,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    run.start()
    return () => run.stop()
  }, [offset, rowWidth, isRunning])

  return (
    // Only inside a scroll view is a row as long as its texts.
    <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false} style={styles.band}>
      <Animated.View
        // A later text size keeps the first measure: the run must not jump.
        onLayout={({ nativeEvent }) => setRowWidth((known) => known || nativeEvent.layout.width)}
        style={[styles.row, { transform: [{ translateX: offset }] }]}
      >
        <EventKinds style={styles.kind} />
      </Animated.View>
    </ScrollView>
  )
}

export default AnimatedList
