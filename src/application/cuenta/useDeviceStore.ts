import { create } from 'zustand'
import type { Geolocalizacion } from '@/domain/entities/usuario'
import { getBasicGeolocation } from '@/infrastructure/services/cuenta/geolocation'
import { device } from '@/platform/device'
import { keyValue } from '@/platform/keyValue'
import { log } from '@/shared/lib/log'
import { decodeJson, readRecord } from '@/shared/utils/read'

const ID_KEY = '@app_device_id'
const PLACE_KEY = '@app_geolocation'
const PLACE_LIFETIME_MS = 30 * 24 * 3_600_000

interface DeviceState {
  /** Names the model rather than the phone, where the system tells it. */
  deviceId: string | null
  /** A model of another platform. */
  isIphoneProMax: boolean
  geolocalizacion: Geolocalizacion | null
  isLoading: boolean
  isLoadingGeo: boolean
  /** Why the last clearing failed. */
  error: string | null
  loadDeviceId: () => Promise<void>
  clearDeviceId: () => Promise<void>
  loadGeolocation: () => Promise<void>
  clearGeolocation: () => Promise<void>
}

/** What ads, analytics and the account back end want to know of the phone. Each load ends with a value. */
export const useDeviceStore = create<DeviceState>()((set, get) => ({
  deviceId: null,
  isIphoneProMax: false,
  geolocalizacion: null,
  isLoading: false,
  isLoadingGeo: false,
  error: null,

  async loadDeviceId() {
    if (get().deviceId || get().isLoading) return
    set({ isLoading: true, error: null })
    let deviceId: string
    try {
      const stored = await keyValue.getItem(ID_KEY)
      deviceId = stored || device.hardware || inventId()
      if (!stored) await keyValue.setItem(ID_KEY, deviceId)
    } catch (error) {
      log.error('[DeviceStore] Error obteniendo deviceId', error)
      // For this start alone: the one that could not be read is still there.
      deviceId = inventId()
    }
    set({ deviceId, isLoading: false })
  },

  async clearDeviceId() {
    try {
      await keyValue.removeItem(ID_KEY)
      set({ deviceId: null, error: null })
    } catch (error) {
      log.error('[DeviceStore] Error limpiando deviceId', error)
      set({ error: 'Error al limpiar deviceId' })
    }
  },

  async loadGeolocation() {
    if (get().geolocalizacion || get().isLoadingGeo) return
    set({ isLoadingGeo: true })
    let place: Geolocalizacion
    try {
      const stored = readPlace(decodeJson(await keyValue.getItem(PLACE_KEY)))
      const isFresh = stored && Date.now() - stored.fechaActualizacion < PLACE_LIFETIME_MS
      place = isFresh ? stored : await getBasicGeolocation()
      if (place !== stored) await keyValue.setItem(PLACE_KEY, JSON.stringify(place))
    } catch (error) {
      log.error('[DeviceStore] Error obteniendo geolocalizacion', error)
      place = {
        zonaHoraria: 'America/Mexico_City',
        pais: 'México',
        estado: 'Desconocido',
        fechaActualizacion: Date.now(),
        metodoObtencion: 'manual',
      }
    }
    set({ geolocalizacion: place, isLoadingGeo: false })
  },

  async clearGeolocation() {
    try {
      await keyValue.removeItem(PLACE_KEY)
      set({ geolocalizacion: null })
    } catch (error) {
      log.error('[DeviceStore] Error limpiando geolocalizacion', error)
      set({ error: 'Error al limpiar geolocalización' })
    }
  },
}))

/** Every banner asks for the place. The phone can tell it again, so that of a damaged record nothing need be saved. */
function readPlace(stored: unknown) {
  const { fechaActualizacion, ...texts } = readRecord(stored)
  const isIntact =
    typeof fechaActualizacion === 'number' && Object.values(texts).every((text) => typeof text === 'string')
  return isIntact ? (stored as Geolocalizacion) : null
}

const inventId = () => `android_${Date.now()}_${Math.random().toString(36).slice(2, 15)}`
