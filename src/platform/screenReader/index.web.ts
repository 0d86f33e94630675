import type { ScreenReader } from './types'

/** No browser tells whether a screen reader is on. A test says so with a window event of this name. */
const CHANGED = 'screen-reader-changed'

let region: HTMLElement | undefined

/** Out of sight, not hidden: screen readers speak what changes in it. */
function getRegion() {
  if (region) return region
  region = document.createElement('div')
  region.setAttribute('aria-live', 'polite')
  region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)'
  document.body.append(region)
  return region
}

export const screenReader: ScreenReader = {
  isEnabled: async () => false,
  subscribe(listener) {
    const changed = (event: Event) => listener((event as CustomEvent<boolean>).detail)
    window.addEventListener(CHANGED, changed)
    return () => window.removeEventListener(CHANGED, changed)
  },
  announce(message) {
    getRegion().textContent = message
  },
  focus(element) {
    const target = element as unknown as HTMLElement
    if (target.tabIndex < 0) target.tabIndex = -1
    target.focus()
  },
}
