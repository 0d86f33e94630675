import * as Linking from 'expo-linking'
import type { Links, OpenUrl } from './types'

export const openUrl: OpenUrl = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
}

export const links: Links = {
  getInitialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  createUrl: (path) => Linking.createURL(path),
}
