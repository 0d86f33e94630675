import * as Phone from 'expo-device'
import { getLocales } from 'expo-localization'
import type { Device } from './types'

export const device: Device = {
  brand: Phone.brand ?? '',
  model: Phone.modelName ?? '',
  hardware: Phone.designName ?? '',
  system: Phone.osName ?? '',
  systemVersion: Phone.osVersion ?? '',
  isTablet: Phone.deviceType === Phone.DeviceType.TABLET,
  isPhysical: Phone.isDevice,
  region: getLocales()[0]?.regionCode?.toUpperCase() ?? '',
  // Asked for when needed: the first question about the calendar takes as long as drawing a screen.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone
  },
  totalMemory: Phone.totalMemory,
  apiLevel: Phone.platformApiLevel,
}
