import type { ImpresoEdition } from '@/domain/entities/impreso'
import { asyncStorageService } from '@/infrastructure/storage/asyncStorageService'
import { files } from '@/platform/files'
import { calculateImpresoDate } from '@/shared/utils/impresoDates'
import { createMemoryFiles } from '../../../test/memoryFiles'
import { ImpresoStore } from './ImpresoStore'
import { useFlipbookDownloadProgressStore } from './useFlipbookDownloadProgressStore'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@/platform/files', () => ({ files: {} }))
jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: async () => null, setItem: async () => {}, deleteItem: async () => {} },
}))

const mockTrack = jest.fn<void, [{ sectionId: string }]>()
jest.mock('@/application/analytics/useAnalyticsStore', () => ({
  useAnalyticsStore: { getState: () => ({ trackSectionEngagement: mockTrack }) },
}))

const request = jest.spyOn(globalThis, 'fetch')
const MORNING = Date.parse('2026-03-05T15:00:00Z')

const page = (numpagina: number) => ({
  id: 9000 + numpagina,
  numpagina,
  url: `https://crm.test/pages/${numpagina}.jpg`,
  urlt: `https://crm.test/thumbs/${numpagina}.jpg`,
  doble: '0',
  fechaedicion: '20260305',
})
const EDITION = [3, 1, 2, 8, 7, 6, 5, 4].map(page)

let answer: () => Response
const asked = () => request.mock.calls.map(([url]) => String(url).split('/').at(-1))
const urls = ({ paginacion }: { paginacion: { url: string }[] }) => paginacion.map(({ url }) => url)

const today = () => calculateImpresoDate(Date.now())
const onDevice = (url: string) => `file:///impreso_images/${today()}/${url.split('/').at(-1)}`

let day = 0
beforeEach(() => {
  // Each test has a day of its own, and with it an empty device.
  jest.useFakeTimers({ now: MORNING + ++day * 30 * 86_400_000, doNotFake: ['nextTick', 'setImmediate'] })
  Object.assign(files, createMemoryFiles(() => 100).files)
  answer = () => Response.json(EDITION)
  request
    .mockReset()
    .mockImplementation(async (url) =>
      String(url).endsWith('authenticate') ? Response.json({ accessToken: 'prueba' }) : answer(),
    )
})

it('shows the first page before the others are there, and reports the rest as it arrives', async () => {
  const onFirstPage = jest.fn()
  const edition = await new ImpresoStore().getImpreso(undefined, { onFirstPage })
  const isLocal = (url: string) => url.startsWith('file:')
  expect(edition.paginacion.map(({ paginacion }) => paginacion)).toEqual([1, 2, 3, 4, 5, 6, 7, 8])
  expect(urls(onFirstPage.mock.calls[0][0]).map(isLocal)).toEqual([true, ...Array(7).fill(false)])
  expect(urls(edition).map(isLocal)).toEqual([...Array(6).fill(true), false, false])

  await new Promise(setImmediate)
  expect(useFlipbookDownloadProgressStore.getState()).toMatchObject({ downloaded: 8, total: 8, isComplete: true })
})

it('counts no more pages than a thin edition has', async () => {
  answer = () => Response.json(EDITION.slice(0, 4))
  await new ImpresoStore().getImpreso()
  await new Promise(setImmediate)
  expect(useFlipbookDownloadProgressStore.getState()).toMatchObject({ downloaded: 4, total: 4, isComplete: true })
})

it('asks the service once a day, also after a restart', async () => {
  await new ImpresoStore().getImpreso()
  await new Promise(setImmediate)
  request.mockClear()
  const store = new ImpresoStore()
  const restarted = await store.getImpreso()
  await store.getImpreso()
  expect(request).not.toHaveBeenCalled()
  expect(mockTrack.mock.calls.slice(-3).map(([{ sectionId }]) => sectionId)).toEqual([
    'impreso_cache_miss',
    'impreso_cache_hit_storage',
    'impreso_cache_hit_memory',
  ])
  expect(urls(restarted).every((url) => url.startsWith('file:'))).toBe(true)
})

it('stores the service’s addresses, and beside them where the pages lie once all are there', async () => {
  await new ImpresoStore().getImpreso()
  await new Promise(setImmediate)
  const stored = await asyncStorageService.getData<{ data: ImpresoEdition }>(`impreso_data_${today()}`)
  expect(urls(stored!.data).every((url) => url.startsWith('https:'))).toBe(true)
  expect(stored).toMatchObject({ imagesPrefetched: true, localImageUrls: urls(stored!.data).map(onDevice) })
})

it('does not bring back an edition that was cleared while its pages were on their way', async () => {
  const store = new ImpresoStore()
  await store.getImpreso()
  await store.clearCache()
  await new Promise(setImmediate)
  expect(store.hasCachedData()).toBe(false)
  expect(await asyncStorageService.getData(`impreso_data_${today()}`)).toBeNull()
})

it.each([
  ['a failure', () => new Response('', { status: 500 })],
  ['a web page', () => new Response('<html>')],
  ['an error with status 200', () => Response.json({ error: 'no' })],
  ['no pages', () => Response.json([])],
])('answers %s with the edition that has expired, and never stores it', async (_, failure) => {
  const store = new ImpresoStore()
  const edition = Date.now()
  await store.getImpreso(edition)
  jest.setSystemTime(edition + 86_400_000)
  answer = failure
  const onUsingExpiredCache = jest.fn()
  expect((await store.getImpreso(edition, { onUsingExpiredCache })).paginacion).toHaveLength(8)
  expect(onUsingExpiredCache).toHaveBeenCalled()

  const tomorrow = edition + 2 * 86_400_000
  const withoutAny = await store.getImpreso(tomorrow).catch((error: Error) => error.message)
  expect(withoutAny).toEqual(_ === 'no pages' ? { fecha: '', paginacion: [] } : 'Error al obtener Impreso')
  answer = () => Response.json(EDITION)
  expect((await store.getImpreso(tomorrow)).paginacion).toHaveLength(8)
})

it('exchanges a token that the service refuses, once', async () => {
  answer = () => new Response('', { status: 401 })
  await expect(new ImpresoStore().getImpreso()).rejects.toThrow('Error al obtener Impreso')
  expect(asked().filter((path) => path !== 'authenticate')).toHaveLength(2)
  expect(asked().at(-2)).toBe('authenticate')
})
