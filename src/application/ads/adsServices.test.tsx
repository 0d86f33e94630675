import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, render } from '@testing-library/react-native'
import { ads } from '@/platform/ads'
import { AdsServices } from './adsServices'
import { useBannerAdConsent } from './useAdConsent'

jest.useFakeTimers()

const asked = new Set<string>()

/** The ads library asks again whenever the request changes. */
function Banner() {
  const { isReady, requestOptions } = useBannerAdConsent('deportes')
  if (isReady) asked.add(JSON.stringify(requestOptions))
  return null
}

it('a banner is asked for once, by place and as the reader agreed, however slowly the ads start', async () => {
  await AsyncStorage.multiSet([
    ['cookie-consent-accepted', 'accepted'],
    ['ads-personalization-consent', 'accepted'],
    ['@app_geolocation', JSON.stringify({ isoCountryCode: 'MX', estado: 'Jalisco', fechaActualizacion: Date.now() })],
  ])
  jest.spyOn(ads, 'initialize').mockReturnValue(new Promise((resolve) => setTimeout(resolve, 4000)))
  render(
    <>
      <AdsServices visible />
      <Banner />
    </>,
  )
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect([...asked].map((request) => JSON.parse(request) as object)).toEqual([
    expect.objectContaining({
      requestNonPersonalizedAdsOnly: false,
      customTargeting: expect.objectContaining({ geo_country: 'mx', geo_state: 'jalisco' }),
    }),
  ])
})
