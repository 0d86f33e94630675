import { keyValue } from '@/platform/keyValue'
import { location } from '@/platform/location'
import { useDeviceStore } from './useDeviceStore'

const mockEntries = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: jest.fn(async (key: string) => mockEntries.get(key) ?? null),
    setItem: async (key: string, value: string) => void mockEntries.set(key, value),
    removeItem: jest.fn(async (key: string) => void mockEntries.delete(key)),
  },
}))
jest.mock('@/platform/device', () => ({
  device: { hardware: 'oriole', region: 'MX', timeZone: 'America/Tijuana' },
}))
jest.mock('@/platform/location', () => ({ location: { getPermission: jest.fn(), getLastPlace: jest.fn() } }))

const DAY = 24 * 3_600_000
const permission = jest.mocked(location.getPermission)
const place = jest.mocked(location.getLastPlace)

/** What a new start of the app finds out. */
const load = async () => {
  useDeviceStore.setState(useDeviceStore.getInitialState(), true)
  await useDeviceStore.getState().loadGeolocation()
  return useDeviceStore.getState().geolocalizacion
}

beforeEach(() => {
  jest.useFakeTimers()
  mockEntries.clear()
  permission.mockResolvedValue('not_requested')
})

it('tells the country of the settings, without asking anybody, for 30 days', async () => {
  expect(await load()).toMatchObject({ pais: 'México', estado: 'MX', isoCountryCode: 'MX', precision: 'locale_only' })
  expect(place).not.toHaveBeenCalled()

  permission.mockResolvedValue('granted')
  place.mockResolvedValue({ country: 'México', region: 'Jalisco', isoCountryCode: 'MX' })
  jest.setSystemTime(Date.now() + 30 * DAY - 1)
  expect(await load()).toMatchObject({ estado: 'MX' })
  jest.setSystemTime(Date.now() + 1)
  expect(await load()).toMatchObject({ estado: 'Jalisco', precision: 'exact', permissionStatus: 'granted' })

  place.mockRejectedValue(new Error('no geocoder'))
  jest.setSystemTime(Date.now() + 30 * DAY)
  expect(await load()).toMatchObject({ estado: 'MX', permissionStatus: 'not_requested' })
})

it.each(['{"estado":', `{"isoCountryCode":7,"fechaActualizacion":${Date.now()}}`])(
  'finds the place anew instead of %s',
  async (damaged) => {
    mockEntries.set('@app_geolocation', damaged)
    expect(await load()).toMatchObject({ estado: 'MX', isoCountryCode: 'MX' })
  },
)

it('has an id for the device also when nothing can be read, and does not lose the one that is there', async () => {
  await useDeviceStore.getState().loadDeviceId()
  expect(useDeviceStore.getState().deviceId).toBe('oriole')

  useDeviceStore.setState({ deviceId: null })
  jest.spyOn(console, 'error').mockImplementation()
  jest.mocked(keyValue.getItem).mockRejectedValueOnce(new Error('broken'))
  await useDeviceStore.getState().loadDeviceId()
  expect(useDeviceStore.getState().deviceId).toMatch(/^android_\d+_[0-9a-z]+$/)
  expect(mockEntries.get('@app_device_id')).toBe('oriole')
})

it('forgets the place only once the device has', async () => {
  await load()
  jest.spyOn(console, 'error').mockImplementation()
  jest.mocked(keyValue.removeItem).mockRejectedValueOnce(new Error('broken'))
  await useDeviceStore.getState().clearGeolocation()
  expect(useDeviceStore.getState()).toMatchObject({
    geolocalizacion: { estado: 'MX' },
    error: 'Error al limpiar geolocalización',
  })
  await useDeviceStore.getState().clearGeolocation()
  expect(useDeviceStore.getState().geolocalizacion).toBeNull()
  expect(mockEntries.has('@app_geolocation')).toBe(false)
})
