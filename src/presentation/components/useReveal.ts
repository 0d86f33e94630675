import { useEffect, useEffectEvent, useState } from 'react'
import { Animated } from 'react-native'

/** Moves between 0, out of sight, and 1. `onHidden` follows a way out that nothing interrupted. */
export function useReveal(isOpen: boolean, duration: number, onHidden: () => void) {
  const [progress] = useState(() => new Animated.Value(0))
  const handleHidden = useEffectEvent(onHidden)

  useEffect(() => {
    const movement = Animated.timing(progress, { toValue: isOpen ? 1 : 0, duration, useNativeDriver: true })
    movement.start(({ finished }) => {
      if (finished && !isOpen) handleHidden()
    })
    return () => movement.stop()
  }, [progress, isOpen, duration])

  return progress
}

/** Slides in from an offset while it fades in. */
export const slideFrom = (offset: number, progress: Animated.Value) => ({
  opacity: progress,
  transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] }) }],
})
