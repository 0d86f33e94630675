import { appConfig } from '@/platform/appConfig'
import { AppUpdateService } from './AppUpdateService'

const REPLY = { min_version: 3, latest_version: 4, update_mode: 'soft', store_url: ' https://tienda.test/app ' }

const fetchMock = jest.fn()
const answer = (body: unknown, status = 200) =>
  fetchMock.mockImplementation(async () => Response.json(body, { status }))

beforeEach(() => {
  jest.useFakeTimers()
  global.fetch = fetchMock
  fetchMock.mockReset()
  answer(REPLY)
})
afterEach(() => {
  jest.useRealTimers()
  delete appConfig.settings.APP_UPDATE_CACHE_TTL_MS
})

it('asks with the whole number that begins the version', async () => {
  const info = await new AppUpdateService().checkForUpdate()
  expect(fetchMock.mock.calls[0][0]).toBe('https://app.trevandal.test/app/version?platform=android&current_version=3')
  expect(info).toEqual({
    updateMode: 'soft',
    minVersion: 3,
    latestVersion: 4,
    currentVersion: 3,
    forceUpdate: false,
    message: '',
    storeUrl: 'https://tienda.test/app',
  })
})

it.each([
  ['none', 'none'],
  ['optional', 'soft'],
  ['forced', 'force'],
  ['force', 'force'],
])('reads the mode %s as %s', async (update_mode, updateMode) => {
  answer({ ...REPLY, update_mode })
  expect(await new AppUpdateService().checkForUpdate()).toMatchObject({
    updateMode,
    forceUpdate: updateMode === 'force',
  })
})

it.each([
  ['an unknown mode', () => answer({ ...REPLY, update_mode: 'urgent' })],
  ['a version that is a text', () => answer({ ...REPLY, latest_version: '4' })],
  ['a body that is no record', () => answer(null)],
  ['a refusal', () => answer(REPLY, 503)],
  ['no connection', () => fetchMock.mockRejectedValue(new TypeError('Failed to fetch'))],
])('takes %s for no answer, and remembers it', async (_, fail) => {
  fail()
  const service = new AppUpdateService()
  expect(await service.checkForUpdate()).toBeNull()
  expect(await service.checkForUpdate()).toBeNull()
  expect(fetchMock).toHaveBeenCalledTimes(1)
})

it.each([
  ['60000ms', 60_000],
  ['999', 300_000],
  [' ', 300_000],
  ['1000', 1000],
])('with the lifetime %j asks again after %d ms, counted from the start of the check', async (text, lifetime) => {
  appConfig.settings.APP_UPDATE_CACHE_TTL_MS = text
  fetchMock.mockImplementation(async () => {
    jest.setSystemTime(Date.now() + 400)
    return Response.json(REPLY)
  })
  const service = new AppUpdateService()
  const start = Date.now()
  await service.checkForUpdate()

  jest.setSystemTime(start + lifetime - 1)
  await service.checkForUpdate()
  expect(fetchMock).toHaveBeenCalledTimes(1)

  jest.setSystemTime(start + lifetime)
  await service.checkForUpdate()
  expect(fetchMock).toHaveBeenCalledTimes(2)
})
