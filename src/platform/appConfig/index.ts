import Constants from 'expo-constants'
import type { AppConfig } from './types'

export const appConfig: AppConfig = {
  version: Constants.expoConfig?.version ?? '',
  settings: Constants.expoConfig?.extra?.settings ?? {},
}
