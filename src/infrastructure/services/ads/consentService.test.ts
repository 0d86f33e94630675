import type { AdConsentInfo } from '@/platform/adConsent/types'
import { adConsent } from '@/platform/adConsent'
import { keyValue } from '@/platform/keyValue'
import { ConsentManager, consentManager } from '../privacy/consentManager'
import { ConsentService } from './consentService'

jest.mock('@/platform/openUrl', () => ({ openUrl: {} }))
jest.mock('@/platform/adConsent', () => ({
  adConsent: {
    requestInfoUpdate: jest.fn(),
    getInfo: jest.fn(),
    getUserChoices: jest.fn(),
    loadAndShowFormIfRequired: jest.fn(),
  },
}))
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
const platform = jest.mocked(adConsent)

const answer = (status: AdConsentInfo['status'], choices?: { store: boolean; personal: boolean }) => {
  const info = { status, isConsentFormAvailable: false }
  platform.requestInfoUpdate.mockResolvedValue(info)
  platform.getInfo.mockResolvedValue(info)
  if (!choices) platform.getUserChoices.mockRejectedValue(new Error('none'))
  else {
    const { store, personal } = choices
    platform.getUserChoices.mockResolvedValue({
      storeAndAccessInformationOnDevice: store,
      selectPersonalisedAds: personal,
    })
  }
}

const storedFlags = async () => {
  const { cookiesAccepted, adsPersonalizationAccepted } = await new ConsentManager().initialize()
  return [cookiesAccepted, adsPersonalizationAccepted]
}

beforeEach(async () => {
  jest.clearAllMocks()
  await consentManager.resetAllConsents()
})

it.each([
  ['nothing, unreachable', null, () => platform.requestInfoUpdate.mockRejectedValue(new Error('x')), [false, false]],
  ['nothing, no need to ask', null, () => answer('NOT_REQUIRED'), [true, true]],
  ['only essentials, no need to ask', 'essentials', () => answer('NOT_REQUIRED'), [true, false]],
  ['only essentials, unknown', 'essentials', () => answer('UNKNOWN'), [true, false]],
  ['everything, unknown', 'all', () => answer('UNKNOWN'), [true, true]],
  ['everything, must ask', 'all', () => answer('REQUIRED'), [false, false]],
  ['everything, refused in the form', 'all', () => answer('OBTAINED', { store: true, personal: false }), [true, false]],
] as const)('reader chose %s', async (_name, choice, prepare, expected) => {
  prepare()
  if (choice === 'all') await consentManager.acceptAllConsents()
  if (choice === 'essentials') await consentManager.acceptCookiesOnly()
  const state = await new ConsentService().initialize()

  expect(state).toMatchObject({ isReady: true, isLoading: false, mode: expected[0] && expected[1] ? 'PA' : 'NPA' })
  expect([state.status?.cookiesAccepted, state.status?.adsPersonalizationAccepted]).toEqual(expected)
  expect(await storedFlags()).toEqual(expected)
})

it('asks once for callers at the same moment, and again only when told to', async () => {
  answer('OBTAINED')
  const service = new ConsentService()
  await Promise.all([service.initialize(), service.initialize()])
  await service.initialize()
  expect(platform.requestInfoUpdate).toHaveBeenCalledTimes(1)
  await service.refresh()
  expect(platform.requestInfoUpdate).toHaveBeenCalledTimes(2)
})

it('keeps ads impersonal while told to, and follows a choice at once', async () => {
  answer('UNKNOWN')
  await consentManager.acceptAllConsents()
  const service = new ConsentService()
  await service.initialize()
  expect(service.getAdRequestOptions()).toMatchObject({
    requestNonPersonalizedAdsOnly: false,
    customTargeting: { consent_mode: 'pa', consent_ads: 'granted' },
  })
  service.setTemporaryNpa(true)
  expect(service.getState().mode).toBe('NPA')
  expect(service.getAdRequestOptions()).toMatchObject({
    requestNonPersonalizedAdsOnly: true,
    customTargeting: { consent_mode: 'npa', consent_ads: 'denied' },
  })
  service.setTemporaryNpa(false)
  expect(service.getState().mode).toBe('PA')
  await consentManager.acceptCookiesOnly()
  expect(service.getAdRequestOptions().requestNonPersonalizedAdsOnly).toBe(true)
})

it('changes nothing when the device cannot keep the choice, and says so', async () => {
  jest.spyOn(keyValue, 'setItem').mockRejectedValueOnce(new Error('full'))
  await expect(consentManager.acceptAllConsents()).rejects.toThrow('full')
  expect(consentManager.getConsentStatus()?.cookiesAccepted).toBe(false)
})
