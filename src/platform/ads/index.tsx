import { useEffect, useEffectEvent } from 'react'
import { loadAdsLibrary } from './library'
import type { Ads, BannerViewComponent } from './types'

const missing = () => new Error('Esta versión no tiene anuncios')

/** The library says "googleMobileAds/error-code-no-fill" for ERROR_CODE_NO_FILL. */
const withPlainCode = (error: Error & { code?: string }) =>
  Object.assign(error, { code: error.code?.replace(/^.*\//, '').replaceAll('-', '_').toUpperCase() })

export const BannerView: BannerViewComponent = ({ unit, onLoaded, onFailed, ...request }) => {
  const library = loadAdsLibrary()
  const isMissing = !library

  const fail = useEffectEvent(() => onFailed?.(missing()))
  useEffect(() => {
    if (isMissing) fail()
  }, [isMissing])

  return (
    library && (
      <library.GAMBannerAd
        unitId={unit}
        onAdLoaded={onLoaded}
        onAdFailedToLoad={(error) => onFailed?.(withPlainCode(error))}
        {...request}
      />
    )
  )
}

export const ads: Ads = {
  async initialize(configuration) {
    const library = loadAdsLibrary()
    if (!library) return
    const sdk = library.MobileAds()
    await sdk.setRequestConfiguration({
      ...configuration,
      maxAdContentRating: library.MaxAdContentRating[configuration.maxAdContentRating],
    })
    await sdk.initialize()
  },
  loadInterstitial(unit, options, events) {
    const library = loadAdsLibrary()
    if (!library) {
      const timer = setTimeout(() => events.onError(missing()))
      return { show: async () => Promise.reject(missing()), release: () => clearTimeout(timer) }
    }
    // The library hands events on to its ads only once this object exists.
    library.MobileAds()
    const { AdEventType } = library
    const ad = library.GAMInterstitialAd.createForAdRequest(unit, options)
    ad.addAdEventListener(AdEventType.LOADED, events.onLoaded)
    ad.addAdEventListener(AdEventType.OPENED, events.onOpened)
    ad.addAdEventListener(AdEventType.CLOSED, events.onClosed)
    ad.addAdEventListener(AdEventType.ERROR, events.onError)
    ad.load()
    return { show: async () => ad.show(), release: () => ad.removeAllListeners() }
  },
}
