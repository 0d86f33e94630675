import { focusManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { mexicoDateOf } from '@/shared/utils/mexicoTime'

const CHECK_MS = 30_000

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_MS)
  const stop = focusManager.subscribe(onChange)
  return () => {
    clearInterval(timer)
    stop()
  }
}

/** Mexico City's calendar day, such as "2026-06-11", also for a screen that stays open past midnight. */
export const useMexicoToday = () => useSyncExternalStore(subscribe, () => mexicoDateOf())
