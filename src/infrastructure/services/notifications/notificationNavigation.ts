import { StackActions } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import type { NotificationNavigationData } from '@/domain/entities/notificacion'
import { isWebsiteHost } from '@/shared/config/website'
import { log } from '@/shared/lib/log'
import { isRecord, readText, type Raw } from '@/shared/utils/read'
import { navigationService } from '../navigation/NavigationService'

/** A reader who has waited longer for an article is reading something else. */
const PENDING_NAVIGATION_TTL_MS = 90_000

let pending: { data: NotificationNavigationData; since: number } | undefined

/** null for a notification that leads nowhere. */
export function extractNavigationData({ id, url, opinion, section }: Raw): NotificationNavigationData | null {
  const data = {
    id: id ? readText(id) || undefined : undefined,
    url: (typeof url === 'string' && url) || undefined,
    opinion,
    section: typeof section === 'string' ? section : undefined,
  }
  return data.id || data.url ? data : null
}

/** Whether a sender's data can be followed. */
export const isValidNotificationPayload = (value: unknown) =>
  isRecord(value) &&
  extractNavigationData(value) !== null &&
  ['undefined', 'string', 'boolean'].includes(typeof value.opinion)

export const normalizeOpinionFlag = (value: unknown) =>
  value === true || (typeof value === 'string' && value.trim().toLowerCase() === 'true')

export const isExternalNotificationUrl = (url: string) => URL.canParse(url) && !isWebsiteHost(new URL(url).hostname)

/**
 * Opens what a notification leads to: an article at once, or when the app is ready and has a connection; an address
 * outside the newspaper through `openExternal`.
 */
export function handleNotificationNavigation(
  data: NotificationNavigationData,
  openExternal?: (url: string) => void,
): void {
  if (data.url && isExternalNotificationUrl(data.url)) {
    openExternal?.(data.url)
  } else if (data.id) {
    pending = { data, since: Date.now() }
    if (onlineManager.isOnline()) processPendingNavigation()
  }
}

/** What still waits; an article that has waited too long is dropped at the next look. */
export function getPendingNavigationData() {
  if (pending && Date.now() - pending.since > PENDING_NAVIGATION_TTL_MS) pending = undefined
  return pending?.data ?? null
}

export const hasPendingNavigation = () => getPendingNavigationData() !== null

export const clearPendingNavigation = () => void (pending = undefined)

/** Opens the article that waits, if one does and the reader can be moved; gives whether it did. */
export function processPendingNavigation() {
  if (!pending || !navigationService.isNavigationReady()) return false
  const { data, since } = pending
  pending = undefined
  return Date.now() - since <= PENDING_NAVIGATION_TTL_MS && openArticle(data)
}

/** Straight on the container: no advertisement stands between breaking news and its reader. */
function openArticle({ id, opinion }: NotificationNavigationData) {
  const container = navigationService.getNavigationRef()
  const screen = normalizeOpinionFlag(opinion) ? 'NoteOpinionScreen' : 'NotaA'
  const here = container?.getCurrentRoute()
  try {
    navigationService.uncover()
    // On top of the article that the reader may be in the middle of.
    if (here?.name !== screen || (here.params as { id?: string } | undefined)?.id !== id) {
      container?.dispatch(StackActions.push(screen, { id, fromNotification: true }))
    }
    return container !== null
  } catch (error) {
    log.error('[NotificationNavigation] Error ejecutando navegación', error)
    return false
  }
}
