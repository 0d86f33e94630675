import { useShallow } from 'zustand/react/shallow'
import { useNetworkStore, type NetworkState } from './networkStore'

export const selectIsOnline = (state: NetworkState) => state.isConnected
export const selectConnectionType = (state: NetworkState) => state.connectionType
export const selectIsWifi = (state: NetworkState) => state.isWifi
export const selectIsCellular = (state: NetworkState) => state.isCellular
export const selectIsExpensive = (state: NetworkState) => state.isExpensive

let stability = useNetworkStore.getState().getConnectionStability()

/** The same record until one of its values changes, as the store's hook needs it. */
export function selectConnectionStability({
  isConnectionStable: isStable,
  connectionChanges: changeCount,
}: NetworkState) {
  if (stability.isStable !== isStable || stability.changeCount !== changeCount) stability = { isStable, changeCount }
  return stability
}

export const useConnectionStatus = () => useNetworkStore(selectIsOnline)

export const useConnectionDetails = () =>
  useNetworkStore(
    useShallow(({ isConnected, connectionType, isWifi, isCellular, isExpensive, isConnectionStable: isStable }) => ({
      isConnected,
      connectionType,
      isWifi,
      isCellular,
      isExpensive,
      isStable,
    })),
  )
