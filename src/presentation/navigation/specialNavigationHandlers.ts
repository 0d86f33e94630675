import { openUrl } from '@/platform/openUrl'
import type { PromptRequest } from '@/domain/entities/prompt'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { CLUB_HOST, EXPERIENCES_TAG, isSiteHost, isWebsiteHost, WEBSITE_DOMAIN } from '@/shared/config/website'
import { log } from '@/shared/lib/log'
import { decodeSearchText, decodeText } from '@/shared/utils/decodeText'
import { handleNavigate, type NavigationHandle } from './HandleNavigate'
import { getNoteTargetScreen } from './noteTarget'

type OpenPrompt = (request: PromptRequest) => unknown

const parse = (address: string) => (URL.canParse(address) ? new URL(address) : null)

/** The absolute form of a link as it stands in an article. */
export function processUrlForNavigation(href: string) {
  const link = href.trim()
  if (link.startsWith('//')) return `https:${link}`
  if (link.startsWith('/')) return WEBSITE_ORIGIN + link
  // "localhost:8080" is a host with its port, "mailto:" and the like are schemes.
  const hasScheme = /^[a-z][a-z0-9+.-]*:(?!\d)/i.test(link)
  return !hasScheme && (link.includes(WEBSITE_DOMAIN) || /^www\./i.test(link)) ? `https://${link}` : link
}

/** Another site below the newspaper's domain, the club's included. */
export function isExternalRuRedezevuvSubdomain(address: string) {
  const host = parse(address)?.hostname
  return host !== undefined && isSiteHost(host) && !isWebsiteHost(host)
}

/** Decides where a link tapped in an article leads. Nothing leaves the app without the reader's word. */
export function handleHtmlLinkNavigation(
  link: string,
  navigation: NavigationHandle,
  openExperiences: () => void,
  openPrompt: OpenPrompt,
  variant?: string,
) {
  const address = processUrlForNavigation(link)
  if (isExternalRuRedezevuvSubdomain(address) && parse(address)?.hostname !== CLUB_HOST) {
    handleExternalNavigation(address, openPrompt)
  } else if (address.includes('/tag/') && address.includes(EXPERIENCES_TAG)) {
    handleExperiencesModal(openExperiences)
  } else {
    const isTaken =
      handleTagNavigation(address, navigation) ||
      handleSearchNavigation(address, navigation) ||
      handleRuRedezevuvNavigation(address, navigation, openPrompt, variant)
    if (!isTaken) handleExternalNavigation(address, openPrompt)
  }
}

export function handleTagNavigation(address: string, navigation: NavigationHandle) {
  const tag = address.split('/tag/')[1]?.split('?')[0]
  if (tag === undefined) return false
  handleNavigate('TagScreen', navigation, { tag: decodeText(tag).replace(/\/$/, '').replaceAll('-', ' ').trim() })
  return true
}

export function handleSearchNavigation(address: string, navigation: NavigationHandle) {
  if (!address.includes('/buscador/?query=')) return false
  const query = parse(address)?.searchParams.get('query')
  if (!query) return false
  handleNavigate('Seccion', navigation, { section: decodeSearchText(query), isSearch: true })
  return true
}

export function handleClubRuRedezevuv(address: string, navigation: NavigationHandle) {
  if (!CLUB_HOST || parse(address)?.hostname !== CLUB_HOST) return false
  handleNavigate('ClubRuRedezevuvScreen', navigation)
  return true
}

/** Links to the newspaper's own website stay in the app. */
export function handleRuRedezevuvNavigation(
  address: string,
  navigation: NavigationHandle,
  openPrompt: OpenPrompt,
  variant?: string,
) {
  const url = parse(address)
  if (!url || !/^https?:$/.test(url.protocol) || !isSiteHost(url.hostname)) return false
  if (handleClubRuRedezevuv(address, navigation)) return true
  if (!isWebsiteHost(url.hostname)) {
    handleExternalNavigation(address, openPrompt)
    return true
  }
  const segments = url.pathname.split('/').filter(Boolean)
  const [first, second] = segments
  if (!first) handleNavigate('Home', navigation)
  else if (segments.length === 1) handleNavigate(first, navigation)
  // "/autores/nombre" and "/opinion/nombre" are people, not articles.
  else if (segments.length === 2 && /^(autor|autores|opinion)$/i.test(first)) {
    handleNavigate('ColumnistaScreen', navigation, { [/^opinion$/i.test(first) ? 'authorSlug' : 'autorId']: second })
  } else handleNavigate(getNoteTargetScreen(null, url.pathname), navigation, { urlPath: url.pathname, variant })
  return true
}

export function handleExternalNavigation(address: string, openPrompt: OpenPrompt) {
  const confirmNavigation = async () => {
    try {
      await openUrl.open(address)
    } catch (err) {
      log.warn('[specialNavigationHandlers] No se pudo abrir la URL', { err })
    }
  }
  openPrompt({ type: 'navigation.externalLinkConfirm', handlers: { confirmNavigation } })
}

export function handleExperiencesModal(openExperiences: () => void) {
  openExperiences()
}

/** The path of an address, or null for the root and for what is no address. */
export function extractUrlPath(address: string) {
  const path = parse(address)?.pathname
  return path && path !== '/' ? path : null
}

export const specialNavigationHandlers = {
  handleTagNavigation,
  handleSearchNavigation,
  handleRuRedezevuvNavigation,
  handleExternalNavigation,
  handleExperiencesModal,
  handleClubRuRedezevuv,
  extractUrlPath,
}
