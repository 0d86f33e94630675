import { focusManager, onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

/**
 * Runs `load` when the caller appears, when the reader returns to the app and when the connection is back. It is up to
 * `load` to leave alone what is fresh.
 */
export function useKeptFresh(load: () => unknown, enabled = true) {
  const run = useEffectEvent((isPossible = true) => {
    if (isPossible) void load()
  })
  useEffect(() => {
    if (!enabled) return
    run()
    const stops = [focusManager, onlineManager].map((manager) => manager.subscribe((isPossible) => run(isPossible)))
    return () => stops.forEach((stop) => stop())
  }, [enabled])
}
