import { render } from '@testing-library/react-native'
import { adConsent } from '../adConsent'
import { analyticsClient } from '../analyticsClient'
import { ads, BannerView } from './index'

// On a phone the app would end here.
const mockLoad = (name: string) => {
  throw new Error(`${name} was loaded in a build without its native part`)
}
jest.mock('react-native-google-mobile-ads', () => mockLoad('The ads library'))
jest.mock('@react-native-firebase/analytics', () => mockLoad('The analytics library'))

it('a banner reports that it has no ad', () => {
  const onFailed = jest.fn()
  render(<BannerView unit="/1/portada" sizes={['BANNER']} onFailed={onFailed} />)
  expect(onFailed).toHaveBeenCalledTimes(1)
})

it('a full-screen ad fails after the call has returned, unless it was released', async () => {
  const onError = jest.fn()
  const events = { onLoaded: jest.fn(), onOpened: jest.fn(), onClosed: jest.fn(), onError }
  ads.loadInterstitial('/1/itt', {}, events)
  ads.loadInterstitial('/1/itt', {}, events).release()
  expect(onError).not.toHaveBeenCalled()
  await new Promise((resolve) => setTimeout(resolve, 5))
  expect(onError).toHaveBeenCalledTimes(1)
})

it('the start, consent and analytics settle', async () => {
  await ads.initialize({ maxAdContentRating: 'T', tagForChildDirectedTreatment: false, tagForUnderAgeOfConsent: false })
  expect(await adConsent.requestInfoUpdate()).toEqual({ status: 'UNKNOWN', isConsentFormAvailable: false })
  await analyticsClient.logEvent('login')
})
