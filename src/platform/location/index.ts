import * as Phone from 'expo-location'
import type { Location } from './types'

export const location: Location = {
  async getPermission() {
    const { granted, canAskAgain } = await Phone.getForegroundPermissionsAsync()
    if (granted) return 'granted'
    return canAskAgain ? 'not_requested' : 'denied'
  },

  async getLastPlace({ maxAgeMs, accuracyMetres }) {
    const position = await Phone.getLastKnownPositionAsync({ maxAge: maxAgeMs, requiredAccuracy: accuracyMetres })
    if (!position) return null
    const { latitude, longitude } = position.coords
    const [place] = await Phone.reverseGeocodeAsync({ latitude, longitude })
    if (!place) return {}
    const { country, region, subregion, city, district, isoCountryCode } = place
    return {
      country: country ?? undefined,
      region: region ?? subregion ?? undefined,
      city: city ?? district ?? undefined,
      isoCountryCode: isoCountryCode ?? undefined,
    }
  },
}
