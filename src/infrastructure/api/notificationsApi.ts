import type { NotificationFeedItem, NotificationPreferences } from '@/domain/entities/notificacion'
import type { UserType } from '@/domain/entities/usuario'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { isNetworkError } from '@/shared/utils/networkErrors'
import { entryOf, isRecord, readList, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, readReply, type ApiRequest } from './client'

const SITE = 'ruredezevuv'
const api = createClient({ base: 'API_BASE_NOTIFICATIONS', timeout: 10_000 })

interface PreferencesUpdateResult {
  success: boolean
  message: string
}

interface PushRegistrationResult extends PreferencesUpdateResult {
  attempts: number
}

/** Sections that the back end knows by another name. */
const BACKEND_SECTION_KEYS: Record<string, string> = {
  economia: 'cartera',
  'trevandal-deportes': 'deportes',
  mxm: 'minuto-x-minuto',
}

export const mapSectionKeyToBackend = (key: string) => entryOf(BACKEND_SECTION_KEYS, key) ?? key

const identify = (uid: string, ppid: string, userType: UserType) => ({
  uid,
  ppid,
  tipousuario: userType === 'anonimo' ? 'Anonimo' : 'Registrado',
})

/** Both kinds of news about a reader go to one address. */
async function tell(json: object, options?: ApiRequest) {
  const response = await api.send('/usuario/notificaciones', { method: 'POST', json, ...options })
  const { ok, status, statusText } = response
  if (!ok) throw new ApiError(`Error del servidor: ${status} ${statusText}`.trim(), status)
  await readReply(response)
}

const PUSH_REGISTRATION_RETRY = { maxAttempts: 3, initialDelayMs: 1000, backoffMultiplier: 2 }
const RETRIABLE = [408, 429, 500, 502, 503, 504]

const isRetriableError = (error: unknown) =>
  error instanceof ApiError ? RETRIABLE.includes(error.status ?? 0) : isNetworkError(error)

/** Readers whose requests failed at the same moment should not all come back at the same moment. */
function calculateBackoffDelay(attempt: number) {
  const { initialDelayMs, backoffMultiplier } = PUSH_REGISTRATION_RETRY
  return initialDelayMs * backoffMultiplier ** (attempt - 1) * (0.9 + 0.2 * Math.random())
}

/** Tells the back end of a device, which then gets every notification. Never rejects. */
export async function registerPushTokenWithBackend(
  token: string,
  uid: string,
  ppid: string,
  userType: UserType,
  preferences?: NotificationPreferences,
): Promise<PushRegistrationResult> {
  const registration = {
    site: SITE,
    id: token,
    ...identify(uid, ppid, userType),
    ...(preferences ? chosen(preferences) : { masterEnabled: true, sections: [] }),
    timestamp: new Date().toISOString(),
  }
  for (let attempts = 1; ; attempts++) {
    try {
      await tell(registration, { maxContentLengthBytes: 256_000 })
      return { success: true, message: 'Token registrado exitosamente', attempts }
    } catch (error) {
      if (attempts === PUSH_REGISTRATION_RETRY.maxAttempts || !isRetriableError(error)) {
        log.error('[registerPushTokenWithBackend] Error al registrar token', errorText(error), { attempts })
        return { success: false, message: errorText(error), attempts }
      }
    }
    await new Promise((resolve) => setTimeout(resolve, calculateBackoffDelay(attempts + 1)))
  }
}

/** Tells the back end what a reader wants to hear of. Never rejects. */
export async function updateNotificationPreferences(
  preferences: NotificationPreferences,
  uid: string,
  ppid: string,
  userType: UserType,
  token?: string | null,
): Promise<PreferencesUpdateResult> {
  try {
    await tell({
      site: SITE,
      ...identify(uid, ppid, userType),
      ...wishes(preferences),
      timestamp: new Date().toISOString(),
      ...(token && { id: token }),
    })
    return { success: true, message: 'Preferencias actualizadas exitosamente' }
  } catch (error) {
    log.error('[updateNotificationPreferences] Error al actualizar preferencias', errorText(error))
    return { success: false, message: errorText(error) }
  }
}

const chosen = ({ masterEnabled, sections }: NotificationPreferences) => ({
  masterEnabled,
  sections: masterEnabled
    ? Object.keys(sections)
        .filter((key) => sections[key])
        .map(mapSectionKeyToBackend)
    : [],
})

/** An empty list means every section, so a reader who muted them all has to switch off altogether. */
function wishes({ masterEnabled, sections }: NotificationPreferences) {
  const keys = Object.keys(sections)
  const wanted = keys.filter((key) => sections[key])
  return {
    masterEnabled: masterEnabled && (wanted.length > 0 || keys.length === 0),
    sections: masterEnabled && wanted.length < keys.length ? wanted.map(mapSectionKeyToBackend) : [],
  }
}

const NOTIFICATION_FEED_MIN_SUBSCRIBERS = 5

/** What the newspaper has sent of late, newest first; trials that went to a few devices are left out. */
export async function fetchNotificationFeed(): Promise<NotificationFeedItem[]> {
  const reply = await api.read(
    '/notificaciones',
    { query: { site: SITE } },
    (status) => `Notification feed HTTP error: ${status}`,
  )
  if (!isRecord(reply)) throw new ApiError('The notification feed is no record')
  return readList(reply.Notificaciones, (entry) => {
    const { title, content, idarticulo, timestamp, url, imageurl, suscriptores } = readRecord(entry)
    if (typeof suscriptores !== 'number' || suscriptores < NOTIFICATION_FEED_MIN_SUBSCRIBERS) return null
    if (typeof timestamp !== 'number' || !Number.isFinite(new Date(timestamp * 1000).getTime())) return null
    return {
      title: readText(title),
      content: readText(content),
      idarticulo: readText(idarticulo),
      timestamp,
      url: readText(url),
      imageurl: readText(imageurl),
      suscriptores,
    }
  })
}
