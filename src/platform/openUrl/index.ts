import * as Linking from 'expo-linking'
import type { Links, OpenUrl } from './types'

export const openUrl: OpenUrl = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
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
