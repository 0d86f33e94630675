import { analyticsClient } from '@/platform/analyticsClient'
import type * as BridgeModule from './ga4Bridge'
import { sanitizeGA4Params } from './ga4Params'
import { GA4ServiceClass } from './ga4Service'

jest.mock('@/platform/analyticsClient', () => ({
  analyticsClient: {
    setCollectionEnabled: jest.fn(async () => {}),
    setConsent: jest.fn(async () => {}),
    setUserId: jest.fn(async () => {}),
    setUserProperty: jest.fn(async () => {}),
    logEvent: jest.fn(async () => {}),
  },
}))

const sent = () => jest.mocked(analyticsClient.logEvent).mock.calls
const fresh = () => {
  let bridge!: typeof BridgeModule
  jest.isolateModules(() => (bridge = jest.requireActual('./ga4Bridge')))
  return bridge
}

beforeEach(() => jest.clearAllMocks())

it('runs early calls in order once the service is there, and loses only those before the reader accepts', async () => {
  const { ga4Bridge, configureGA4Bridge } = fresh()
  const early = [
    ga4Bridge.logScreenView({ screen_name: 'Home', screen_class: 'Home' }),
    ga4Bridge.enable(),
    ga4Bridge.logLogin({ method: 'piano' }),
  ]
  expect(analyticsClient.setCollectionEnabled).not.toHaveBeenCalled()
  configureGA4Bridge(new GA4ServiceClass())
  const late = ga4Bridge.logSelectContent({ content_type: 'nota', content_id: 'N1' })
  await Promise.all([...early, late])
  expect(sent()).toEqual([
    ['login', { method: 'piano' }],
    ['select_content', { content_type: 'nota', content_id: 'N1', item_id: 'N1' }],
  ])
})

it('goes on after an operation that fails', async () => {
  const { ga4Bridge, configureGA4Bridge } = fresh()
  configureGA4Bridge(new GA4ServiceClass())
  await ga4Bridge.enable()
  jest.mocked(analyticsClient.logEvent).mockRejectedValueOnce(new Error('refused'))
  const failed = ga4Bridge.logLogout()
  const next = ga4Bridge.logSignUp({ method: 'email' })
  await expect(failed).rejects.toThrow('refused')
  await next
  expect(sent().map(([name]) => name)).toEqual(['logout', 'sign_up'])
})

it('lets events give way before what sets something, when too much waits', async () => {
  const { ga4Bridge, configureGA4Bridge } = fresh()
  const event = ga4Bridge.logLogout()
  const ids = Array.from({ length: 199 }, (_, i) => ga4Bridge.setUserId(String(i)))
  const consent = ga4Bridge.setConsent(true)
  await expect(event).rejects.toThrow('queue full')
  await expect(ga4Bridge.logLogout()).rejects.toThrow('queue full')
  void ga4Bridge.setUserId('last')
  await expect(ids[0]).rejects.toThrow('superseded')
  configureGA4Bridge(new GA4ServiceClass())
  await consent
  expect(analyticsClient.setConsent).toHaveBeenCalledTimes(1)
})

it('keeps names and texts within the limits, and drops what is empty', () => {
  const long = 'a'.repeat(150)
  expect(sanitizeGA4Params({ blank: ' ', none: null, zero: 0, no: false, [long]: ` ${long}` })).toEqual({
    zero: 0,
    no: false,
    [long.slice(0, 40)]: ` ${long}`.slice(0, 100),
  })
})
