import { focusManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'

const CHECK_MS = 30_000

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_MS)
  const stop = focusManager.subscribe(onChange)
  return () => {
    clearInterval(timer)
    stop()
  }
}

/** What `read` makes of the time, also on a screen that stays open or comes back after hours. */
export const useByTheClock = (read: () => string) => useSyncExternalStore(subscribe, read)
