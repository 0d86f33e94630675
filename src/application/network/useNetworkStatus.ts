import { useEffect, useState } from 'react'
import { network } from '@/platform/network'
import type { NetworkReading } from '@/platform/network/types'
import { UNKNOWN_NETWORK, type NetworkStatus } from './networkStore'
import { featureFlags } from '@/shared/config/featureFlags'

/** The device's connection. The same record stays until the connection itself, its type or its reach changes. */
export function useNetworkStatus() {
  const [status, setStatus] = useState(UNKNOWN_NETWORK)

  useEffect(() => {
    if (!featureFlags.ENABLE_NETWORK_AWARENESS) return
    return network.subscribe((reading) => {
      const next = toStatus(reading)
      setStatus((held) => (isSameConnection(held, next) ? held : next))
    })
  }, [])

  return status
}

const toStatus = ({ isConnected, isInternetReachable, type, details }: NetworkReading): NetworkStatus => ({
  isConnected: isConnected ?? false,
  connectionType: type,
  isInternetReachable,
  isWifi: type === 'wifi',
  isCellular: type === 'cellular',
  isExpensive: details?.isConnectionExpensive ?? false,
})

const isSameConnection = (a: NetworkStatus, b: NetworkStatus) =>
  a.isConnected === b.isConnected &&
  a.connectionType === b.connectionType &&
  a.isInternetReachable === b.isInternetReachable
