import type { Links, OpenUrl } from './types'

/** Anything else, "javascript:" above all, could run inside our page. */
const OPENED = ['http:', 'https:', 'mailto:', 'tel:']

// Read by the browser's own rules: it ignores blanks and line breaks inside a scheme.
const isOpened = (url: string) => URL.canParse(url) && OPENED.includes(new URL(url).protocol)

export const openUrl: OpenUrl = {
  canOpen: async (url) => isOpened(url),
  async open(url) {
    if (!isOpened(url)) throw new Error(`No se puede abrir ${url}`)
    window.open(url, '_blank', 'noopener')
  },
  openSettings: async () => {},
}

export const links: Links = {
  getInitialUrl: async () => location.href,
  forgetInitialUrl: () => history.replaceState({}, '', '/'),
  // An address typed into the browser loads the page anew.
  subscribe: () => () => {},
  createUrl: (path) => new URL(path, location.origin).href,
}
