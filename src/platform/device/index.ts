import * as Phone from 'expo-device'
import { getLocales } from 'expo-localization'
import type { Device } from './types'

const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions()

export const device: Device = {
  brand: Phone.brand ?? '',
  model: Phone.modelName ?? '',
  hardware: Phone.designName ?? '',
  system: Phone.osName ?? '',
  systemVersion: Phone.osVersion ?? '',
  isTablet: Phone.deviceType === Phone.DeviceType.TABLET,
  isPhysical: Phone.isDevice,
  locale,
  region: getLocales()[0]?.regionCode?.toUpperCase() ?? '',
  timeZone,
  totalMemory: Phone.totalMemory,
  apiLevel: Phone.platformApiLevel,
}
