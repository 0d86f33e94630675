import Constants from 'expo-constants'
import type { AppConfig } from './types'

/** A path means the server that serves the app, and "//club.localhost" another host of it: one build works at any port. */
function absolute(value: string) {
  if (!value.startsWith('/')) return value
  const address = new URL(value, location.origin)
  address.port = location.port
  return address.href.replace(/\/$/, '')
}

const settings: Record<string, string> = Constants.expoConfig?.extra?.settings ?? {}

export const appConfig: AppConfig = {
  version: Constants.expoConfig?.version ?? '',
  settings: Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, absolute(value)])),
}
