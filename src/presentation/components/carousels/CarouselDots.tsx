import { useDeferredValue } from 'react'
import { Pressable, View, type Insets, type ViewStyle } from 'react-native'

interface CarouselDotsProps {
  count: number
  /** The position at rest. */
  active: number
  onPress: (position: number) => void
  labelOf: (position: number) => string
  hint?: string
  accessibilityLabel?: string
  hitSlop: Insets
  styles: Record<'dots' | 'dot' | 'activeDot', ViewStyle>
}

/** One dot for each note of a carousel; a press shows that note. */
export function CarouselDots({
  count,
  active,
  onPress,
  labelOf,
  hint,
  accessibilityLabel,
  hitSlop,
  styles,
}: CarouselDotsProps) {
  // They may come a moment after the cards, while the reader scrolls on.
  const isReady = useDeferredValue(true, false)
  const { height } = styles.dot
  return (
    <View style={[styles.dots, { minHeight: height }]} aria-label={accessibilityLabel}>
      {isReady &&
        Array.from({ length: count }, (_, position) => (
          <Pressable
            key={position}
            role="button"
            aria-label={labelOf(position)}
            aria-selected={position === active}
            accessibilityHint={hint}
            hitSlop={hitSlop}
            onPress={() => onPress(position)}
            style={[styles.dot, position === active && styles.activeDot]}
          />
        ))}
    </View>
  )
}
