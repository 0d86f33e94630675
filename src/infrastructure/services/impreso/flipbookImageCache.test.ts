/*
 * Runs the image cache against files held in memory and a fake clock, so the tests decide how
 * downloads, disk failures and the passing of days turn out. Each test starts with a new device
 * and cache, and served sets the size of each download, with undefined for a broken connection.
 */
import { files } from '@/platform/files'
import { createMemoryFiles } from '../../../../test/memoryFiles'
import { createFlipbookImageCache } from './flipbookImageCache'

// The cache keeps a reference to this one object, so beforeEach fills it with the new device's
// methods instead of replacing it.
jest.mock('@/platform/files', () => ({ files: {} }))
jest.spyOn(console, 'error').mockImplementation()

const served = jest.fn<number | undefined, [string]>()
let device: ReturnType<typeof createMemoryFiles>
let cache: ReturnType<typeof createFlipbookImageCache>

const DATE = '20260305'
const page = (name: string) => `https://crm.test/pages/${name}`
const file = (name: string) => `file:///impreso_images/${DATE}/${name}`

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-03-05T15:00:00Z') })
  served.mockReset().mockReturnValue(100)
  device = createMemoryFiles(served)
  Object.assign(files, device.files)
  cache = createFlipbookImageCache({ namespace: 'impreso_images', retentionDays: 7, debugLabel: 'Prueba' })
})

it('downloads each page once, also for two callers at the same time', async () => {
  // The slash inside the query must not be taken for the start of the file name.
  const both = [page('1.jpg'), page('2.jpg?sig=a/b')]
  const onProgress = jest.fn()
  const answers = await Promise.all([
    cache.getOrDownloadImages(both, DATE, { onProgress }),
    cache.getOrDownloadImages([both[0]!], DATE),
  ])
  expect(answers).toEqual([[file('1.jpg'), file('2.jpg')], [file('1.jpg')]])
  expect(onProgress.mock.calls).toEqual([
    [1, 2],
    [2, 2],
  ])
  await cache.getOrDownloadImages(both, DATE)
  expect(served).toHaveBeenCalledTimes(2)
})

it.each([
  ['the connection breaks off', undefined],
  ['the server sends nothing', 0],
])('keeps no half page when %s', async (_, size) => {
  // Holds for one download only; the second attempt gets the usual 100 bytes and succeeds.
  served.mockReturnValueOnce(size)
  expect(await cache.getOrDownloadImages([page('1.jpg')], DATE)).toEqual([page('1.jpg')])
  expect([...device.held]).toEqual([])
  expect(await cache.getOrDownloadImages([page('1.jpg')], DATE)).toEqual([file('1.jpg')])
})

it.each(['', '.', '..'])('never leaves its folder for an address that ends in "/%s"', async (name) => {
  expect(await cache.downloadImage(page(name), DATE)).toBe(file('image'))
})

it('leaves a failing disk alone for half a minute', async () => {
  await cache.downloadImage(page('1.jpg'), DATE)
  const sizeOf = jest.spyOn(files, 'sizeOf').mockImplementation(() => {
    throw new Error('disk')
  })
  for (let i = 0; i < 5; i++) expect(cache.getLocalImageUrl(page('1.jpg'), DATE)).toBeNull()
  // The third failure opens the circuit breaker, so the last two calls never reach the disk.
  expect(sizeOf).toHaveBeenCalledTimes(3)

  Object.assign(files, device.files)
  // The disk works again, but the answer stays null until the timer has run.
  expect(cache.getLocalImageUrl(page('1.jpg'), DATE)).toBeNull()
  jest.advanceTimersByTime(30_000)
  expect(cache.getLocalImageUrl(page('1.jpg'), DATE)).toBe(file('1.jpg'))
})

it('keeps editions for seven days', async () => {
  for (const date of ['20260225', '20260226', DATE]) await cache.downloadImage(page('1.jpg'), date)
  cache.cleanOldImageCache()
  // Seven days before 5 March is 26 February. That folder is not older than the cutoff and stays,
  // while the 25th goes.
  expect(device.files.list('impreso_images').folders).toEqual(['20260226', DATE])
  expect(cache.getCacheSize()).toEqual({ files: 2, sizeBytes: 200 })
})
