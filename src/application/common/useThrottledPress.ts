import { useRef } from 'react'

/** Ignores presses that follow an accepted one too closely. */
export function useThrottledPress(onPress: () => void, delayMs = 300) {
  const acceptedAt = useRef(0)
  return () => {
    const now = Date.now()
    if (now - acceptedAt.current < delayMs) return
    acceptedAt.current = now
    onPress()
  }
}
