import type { Geolocalizacion } from '@/domain/entities/usuario'
import { device } from '@/platform/device'
import { location } from '@/platform/location'
import { log } from '@/shared/lib/log'

const HOUR = 3_600_000
const UNKNOWN = 'Desconocido'

const COUNTRIES: Record<string, string> = {
  MX: 'México',
  US: 'Estados Unidos',
  CA: 'Canadá',
  ES: 'España',
  AR: 'Argentina',
  CO: 'Colombia',
  PE: 'Perú',
  CL: 'Chile',
}

/** The reader is never asked: what the phone may not tell comes from the country of its settings. */
export async function getBasicGeolocation(): Promise<Geolocalizacion> {
  try {
    const permissionStatus = await location.getPermission()
    const place =
      permissionStatus === 'granted' ? await location.getLastPlace({ maxAgeMs: HOUR, accuracyMetres: 3000 }) : null
    if (!place) return buildLocaleOnlyGeolocation(permissionStatus)
    return {
      zonaHoraria: device.timeZone,
      pais: place.country ?? UNKNOWN,
      estado: place.region ?? UNKNOWN,
      ciudad: place.city,
      fechaActualizacion: Date.now(),
      metodoObtencion: 'automatico',
      isoCountryCode: place.isoCountryCode,
      precision: 'exact',
      permissionStatus,
    }
  } catch (error) {
    log.warn('[DeviceStore] Error obteniendo geolocalizacion exacta, usando locale fallback', error)
    return buildLocaleOnlyGeolocation('not_requested')
  }
}

export async function buildLocaleOnlyGeolocation(
  permissionStatus: Geolocalizacion['permissionStatus'],
): Promise<Geolocalizacion> {
  const { region, timeZone } = device
  return {
    zonaHoraria: timeZone,
    pais: COUNTRIES[region] ?? (region || UNKNOWN),
    estado: region || UNKNOWN,
    fechaActualizacion: Date.now(),
    metodoObtencion: 'automatico',
    isoCountryCode: region || undefined,
    precision: 'locale_only',
    permissionStatus,
  }
}
