import { useEffect, type PropsWithChildren } from 'react'
import { useNetworkStatus } from './useNetworkStatus'
import { useNetworkStore } from './networkStore'

/** Copies the connection into its store, where code outside the screens reads it. */
export function NetworkProvider({ children }: PropsWithChildren) {
  const status = useNetworkStatus()
  useEffect(() => useNetworkStore.getState().updateNetworkStatus(status), [status])
  return children
}
