import type { Device } from './types'

const { locale, timeZone } = Intl.DateTimeFormat().resolvedOptions()

export const device: Device = {
  brand: '',
  model: 'Navegador',
  hardware: '',
  system: navigator.platform,
  systemVersion: '',
  isTablet: navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) >= 600,
  isPhysical: false,
  locale,
  region: new Intl.Locale(navigator.language).region ?? '',
  timeZone,
  totalMemory: null,
  apiLevel: null,
}
