import type { NotaDetail } from '@/domain/entities/notaDetail'
import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { decodeText } from '@/shared/utils/decodeText'
import { errorText } from '@/shared/utils/errorText'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { normalizeNotaUrlPath } from '@/shared/utils/notaUrlPath'
import { parseNotaA } from '@/shared/utils/parsers/parseNotaA'
import { ApiError, INVALID_REPLY, readReply } from './client'

const TIMEOUT_MS = 15_000
const MAX_LENGTH_BYTES = 1_500_000

export class NotaDetailError extends ApiError {
  name = 'NotaDetailError'
}

export interface NotaDetailRequest {
  /** Wins over the path when both are given. */
  id?: string
  urlPath?: string | null
  /** The reader came from a notification. */
  fromNotification?: boolean
  userUuid?: string
  userPPID?: string
  timeoutMs?: number
}

export interface NotaDetailResult {
  nota: NotaDetail
  normalizedUrlPath: string | null
  elapsedMs: number
  status: number
}

/** Paths come encoded or not; the service wants them encoded once and with a "/" at the end. */
const encodePath = (path: string) => `${encodeURIComponent(decodeText(path)).replaceAll('%2F', '/')}/`

function buildUrl(path: string | null, { id, fromNotification, userUuid, userPPID }: NotaDetailRequest) {
  const base = setting('API_URL_BASE_CACHE')
  if (!base) throw new NotaDetailError('Nota detail API base URL is not configured')
  const params = new URLSearchParams({
    website: 'ruredezevuv',
    uid: userUuid || 'anonimo',
    ppid: userPPID ?? '',
    ...(id && { _id: id }),
    ...(fromNotification && { notificacion: 'true' }),
  })
  const address = `${base.replace(/\/$/, '')}/stories?${params}`
  return id || !path ? address : `${address}&website_url=${encodePath(path)}`
}

/** Loads one article by its id or by its path on the website. */
export async function fetchNotaDetail(request: NotaDetailRequest): Promise<NotaDetailResult> {
  const { id, timeoutMs = TIMEOUT_MS } = request
  const normalizedUrlPath = normalizeNotaUrlPath(request.urlPath)
  if (!id && !normalizedUrlPath) throw new NotaDetailError('Nota detail requires id or valid urlPath')

  const url = buildUrl(normalizedUrlPath, request)
  const about = { mode: id ? 'id' : 'urlPath', id: id || null, normalizedUrlPath }
  const startedAt = Date.now()
  const elapsed = () => Date.now() - startedAt
  log.info('[notaDetailService] request:start', {
    ...about,
    timeoutMs,
    url: buildUrl(normalizedUrlPath, { ...request, userUuid: '[redacted]', userPPID: '[redacted]' }),
  })

  const response = await fetchWithTimeout(url, { timeout: timeoutMs, maxContentLengthBytes: MAX_LENGTH_BYTES }).catch(
    (error: unknown) => {
      const failure = { ...about, timeoutMs, elapsedMs: elapsed(), error: errorText(error) }
      log.error('[notaDetailService] request:network-error', failure)
      throw error
    },
  )
  const { ok, status, statusText } = response
  if (!ok) {
    log.error('[notaDetailService] request:http-error', { ...about, status, statusText, elapsedMs: elapsed() })
    throw new NotaDetailError(`API ${status}: ${statusText}`, status)
  }

  const reply = await readReply(response)
  const story: unknown = Array.isArray(reply) ? reply[0] : reply
  if (!story) {
    log.warn('[notaDetailService] request:empty', { ...about, elapsedMs: elapsed() })
    throw new NotaDetailError('No content found in API response', status)
  }

  const nota = parseNotaA(story)
  // An error that was sent for an answer must not take the place of the article that the device holds.
  if (!nota.titulo && !nota.contenido.length) throw new NotaDetailError(INVALID_REPLY, status)
  const elapsedMs = elapsed()
  log.info('[notaDetailService] request:success', {
    ...about,
    id: nota.id,
    canonicalPath: normalizeNotaUrlPath(nota.url),
    status,
    elapsedMs,
    title: nota.titulo,
    section: nota.section,
  })
  return { nota, normalizedUrlPath, elapsedMs, status }
}
