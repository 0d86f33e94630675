import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { getWindowMetricsSnapshot } from '@/shared/utils/dimensions/windowMetrics'

/** The device's size for code outside the screens. */
export function getDeviceDimensions() {
  const device = useUserTypeStore.getState().currentDevice
  const launch = getWindowMetricsSnapshot()
  return { deviceWidth: device?.deviceWidth || launch.width, deviceHeight: device?.deviceHeight || launch.height }
}

export const getDeviceWidth = () => getDeviceDimensions().deviceWidth

export const getDeviceHeight = () => getDeviceDimensions().deviceHeight
