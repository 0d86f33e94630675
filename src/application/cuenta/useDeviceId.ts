import { useEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { useDeviceStore } from './useDeviceStore'
import { useUserTypeStore } from './useUserTypeStore'

/** The phone as screens need it; asks for what is not known yet. */
export function useDeviceId() {
  const { isLoading, isLoadingGeo, loadDeviceId, clearDeviceId, loadGeolocation, clearGeolocation, ...known } =
    useDeviceStore()
  const recorded = useUserTypeStore((state) => state.currentDevice)
  const window = useWindowDimensions()

  useEffect(() => {
    void loadDeviceId()
    void loadGeolocation()
  }, [loadDeviceId, loadGeolocation])

  return {
    ...known,
    deviceWidth: recorded?.deviceWidth || window.width,
    deviceHeight: recorded?.deviceHeight || window.height,
    isLoading: isLoading || isLoadingGeo,
    reloadDevice: loadDeviceId,
    reloadGeolocation: loadGeolocation,
    clearDevice: clearDeviceId,
    clearGeo: clearGeolocation,
  }
}
