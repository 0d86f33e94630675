import type { Device } from './types'

export const device: Device = {
  brand: '',
  model: 'Navegador',
  hardware: '',
  system: navigator.platform,
  systemVersion: '',
  isTablet: navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) >= 600,
  isPhysical: false,
  region: navigator.language.match(/-([a-z]{2})$/i)?.[1]?.toUpperCase() ?? '',
  // Asked for when needed: the first question about the calendar takes as long as drawing a screen.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone
  },
  totalMemory: null,
  apiLevel: null,
}
