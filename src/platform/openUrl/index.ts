import * as Linking from 'expo-linking'
import { decodeText } from '@/shared/utils/decodeText'
import type { Links, OpenUrl } from './types'

export const openUrl: OpenUrl = {
  canOpen: (url) => Linking.canOpenURL(url),
  async open(url) {
    // Web pages also lead to apps by "intent://send?text=hola#Intent;scheme=whatsapp;S.browser_fallback_url=https%3A…;end":
    // an address without its scheme, the scheme, and a page for whoever lacks the app.
    const [, place, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+)/.exec(url) ?? []
    const [, page] = /;S\.browser_fallback_url=([^;]+)/.exec(url) ?? []
    try {
      await Linking.openURL(scheme ? `${scheme}:${place}` : url)
    } catch (error) {
      if (!page) throw error
      await Linking.openURL(decodeText(page))
    }
  },
  openSettings: () => Linking.openSettings(),
}

let isForgotten = false

export const links: Links = {
  getInitialUrl: async () => (isForgotten ? null : Linking.getInitialURL()),
  forgetInitialUrl: () => void (isForgotten = true),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  createUrl: (path) => Linking.createURL(path),
}
