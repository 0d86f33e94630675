import { useCallback, useEffect, useRef, useState } from 'react'

/** The flag of a pull-to-refresh: it changes at most once a frame, and never after the screen is gone. */
export function useSafeRefreshingState(initial = false) {
  const [refreshing, setVisible] = useState(initial)
  const requested = useRef(initial)
  const frame = useRef<number | null>(null)
  const mounted = useRef(false)

  useEffect(() => {
    mounted.current = true
    return () => {
      mounted.current = false
      if (frame.current !== null) cancelAnimationFrame(frame.current)
      frame.current = null
    }
  }, [])

  const setRefreshing = useCallback((next: boolean) => {
    requested.current = next
    if (!mounted.current || frame.current !== null) return
    frame.current = requestAnimationFrame(() => {
      frame.current = null
      setVisible(requested.current)
    })
  }, [])

  return [refreshing, setRefreshing] as const
}
