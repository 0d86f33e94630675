import { onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'

/**
 * The app's one answer to "is there a connection". Requests wait by the same one, so what the reader is told and what
 * the app does never disagree.
 */
export const useIsOnline = () => useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline())

/** Runs each time the connection comes back. */
export function useReconnect(onReconnect: () => void) {
  const reconnect = useEffectEvent(onReconnect)
  useEffect(
    () =>
      onlineManager.subscribe((isOnline) => {
        if (isOnline) reconnect()
      }),
    [],
  )
}
