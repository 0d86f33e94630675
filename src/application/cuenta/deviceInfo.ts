import type { DeviceInfo } from '@/domain/entities/usuario'
import { device } from '@/platform/device'
import { appVersion } from '@/shared/config/settings'
import { getWindowMetricsSnapshot } from '@/shared/utils/dimensions/windowMetrics'
import { useDeviceStore } from './useDeviceStore'

function describe(known: Pick<DeviceInfo, 'id' | 'geolocalizacion'>): DeviceInfo {
  const { width, height } = getWindowMetricsSnapshot()
  return {
    ...known,
    nombre: 'Dispositivo Móvil',
    sistemaOperativo: `android ${device.systemVersion || 'Desconocido'}`,
    versionApp: appVersion || '1.0.0',
    deviceWidth: width,
    deviceHeight: height,
    preferencias: { idioma: 'es', tema: 'default', sizeFont: 'default', notificaciones: true },
  }
}

export const initialDevice = () => describe({ id: 'initial-device' })

/** The device as far as it is known by now: nobody waits for its id or place. */
export function currentDevice() {
  const { deviceId, geolocalizacion } = useDeviceStore.getState()
  return describe({ id: deviceId || 'unknown-device', ...(geolocalizacion && { geolocalizacion }) })
}
