import { setting, WEBSITE_ORIGIN } from './settings'

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).hostname : '')

export const WEBSITE_HOST = hostOf(WEBSITE_ORIGIN)
export const WEBSITE_DOMAIN = WEBSITE_HOST.replace(/^www\./, '')
export const CLUB_HOST = hostOf(setting('CLUB_ORIGIN'))

/** The website's own hosts and every other host below its domain. */
export const isSiteHost = (host: string) => host === WEBSITE_DOMAIN || host.endsWith(`.${WEBSITE_DOMAIN}`)
export const isWebsiteHost = (host: string) => host === WEBSITE_DOMAIN || host === WEBSITE_HOST

/** The sister title that publishes below the website's address. */
export const SISTER_TITLE_PATH = 'quorvix'

/** Links with this tag open the experiences page instead of the tag's notes. */
export const EXPERIENCES_TAG = 'experiencias-el-trevandal'

/** The place in the app for an address of a menu: "/deportes/" also for its full address. Nothing for another site's. */
export function ownPathOf(address: string) {
  // "estados/puebla/" is the path of a section, "puebla/" may be the name of a place.
  if (!/^(?:[a-z][a-z\d+.-]*:|\/\/)/i.test(address)) return /^[^/]+\/[^/]/.test(address) ? `/${address}` : address
  if (!URL.canParse(address, WEBSITE_ORIGIN)) return undefined
  const { hostname, pathname } = new URL(address, WEBSITE_ORIGIN)
  return isWebsiteHost(hostname) ? pathname : undefined
}
