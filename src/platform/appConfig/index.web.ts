import Constants from 'expo-constants'
import type { AppConfig } from './types'

/** A path means the server that serves the app, so one build works at any address. */
const absolute = (value: string) => (value.startsWith('/') ? location.origin + value.replace(/\/$/, '') : value)

const settings: Record<string, string> = Constants.expoConfig?.extra?.settings ?? {}

export const appConfig: AppConfig = {
  version: Constants.expoConfig?.version ?? '',
  settings: Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, absolute(value)])),
}
