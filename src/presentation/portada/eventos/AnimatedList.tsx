import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Repeating } from '@/platform/animation'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { createAnimatedListStyles, EventKinds, MS_PER_POINT } from './eventKinds'

/** The kinds of events, running past without an end for as long as somebody can see them. */
export function AnimatedList({ isRunning = true }: { isRunning?: boolean }) {
  const { width } = useWindowDimensions()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const styles = createAnimatedListStyles(width, multiplier)
  const [rowWidth, setRowWidth] = useState(0)
  const half = rowWidth / 2
  return (
    <View style={styles.band}>
      <Repeating
        property="translateX"
        from={0}
        steps={[[-half, half * MS_PER_POINT, 'linear']]}
        isPaused={!rowWidth || !isRunning}
        style={styles.run}
      >
        <View
          // A later text size keeps the first measure: the run must not jump.
          onLayout={({ nativeEvent }) => setRowWidth((known) => known || nativeEvent.layout.width)}
          style={styles.row}
        >
          <EventKinds style={styles.kind} />
        </View>
      </Repeating>
    </View>
  )
}

export default AnimatedList
