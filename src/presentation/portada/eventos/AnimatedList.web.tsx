import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { createAnimatedListStyles, EventKinds, MS_PER_POINT } from './eventKinds'

/** The browser runs the row by itself, without the app's thread. */
const { running } = StyleSheet.create({
  running: {
    animationKeyframes: [{ from: { transform: 'translateX(0)' }, to: { transform: 'translateX(-50%)' } }],
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})

const lasting = (ms: number) => ({ animationDuration: `${ms}ms` }) as ViewStyle

export function AnimatedList({ isRunning = true }: { isRunning?: boolean }) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createAnimatedListStyles(width, multiplier)
  const [rowWidth, setRowWidth] = useState(0)
  return (
    <View style={styles.band}>
      <View
        onLayout={({ nativeEvent }) => setRowWidth((known) => known || nativeEvent.layout.width)}
        style={[styles.row, rowWidth > 0 && isRunning && [running, lasting((rowWidth / 2) * MS_PER_POINT)]]}
      >
        <EventKinds style={styles.kind} />
      </View>
    </View>
  )
}

export default AnimatedList
