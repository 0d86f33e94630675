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

const toStatus = (reading: NetworkReading): NetworkStatus => ({
  isConnected: reading.isConnected ?? false,
  connectionType: reading.type,
  isInternetReachable: reading.isInternetReachable,
  details: reading,
  isWifi: reading.type === 'wifi',
  isCellular: reading.type === 'cellular',
  isExpensive: reading.details?.isConnectionExpensive ?? false,
})

const isSameConnection = (a: NetworkStatus, b: NetworkStatus) =>
  a.isConnected === b.isConnected &&
  a.connectionType === b.connectionType &&
  a.isInternetReachable === b.isInternetReachable
