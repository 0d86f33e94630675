import type { NotaSummary } from '@/domain/entities/nota'
import { log } from '@/shared/lib/log'
import { parseMultipleNotasAutor, parseNotaAutor } from '@/shared/utils/parsers/parseNotaAutor'
import { isRecord, readAt } from '@/shared/utils/read'
import { ApiError, INVALID_REPLY, readReply } from './client'
import { contentApi, WEBSITE } from './contentApi'

const TIMEOUT_MS = 30_000

async function ask(what: string, path: string, query: Record<string, string>) {
  const response = await contentApi.send(path, { query: { ...WEBSITE, ...query }, timeout: TIMEOUT_MS })
  const { ok, status, statusText } = response
  if (!ok) throw new ApiError(`Error fetching ${what}: ${status} ${statusText}`, status)
  return readReply(response)
}

/** The author's profile as the service has it. */
export async function fetchAutorData(slug: string) {
  const profile = await ask('autor data', '/author-service', { slug })
  // An error that is sent for an answer names nobody.
  const isProfile = ['slug', 'byline', 'firstName', 'idauthor'].some((field) => readAt(profile, field))
  if (!isProfile) throw new ApiError(INVALID_REPLY)
  return profile
}

const isRefusal = (reply: unknown) => readAt(reply, 'status') === -1 || readAt(reply, 'message') === 'NOK'

/** What the author signed. Somebody without notes is no failure. */
export async function fetchAutorNotas(author: string): Promise<{ notas: NotaSummary[] }> {
  const reply = await ask('autor notas', '/search/published/author', { author })
  if (Array.isArray(reply)) return parseMultipleNotasAutor(reply)
  if (isRecord(reply) && !isRefusal(reply)) return parseNotaAutor(reply)
  return { notas: [] }
}

/** Profile and notes for the author's page. `notasData` is null when the notes could not be had. */
export async function fetchScreenAutorData(slug: string) {
  const notasData = await fetchAutorNotas(slug).catch((error: unknown) => {
    log.error('❌ [autorService] Error en fetchAutorNotas:', error)
    return null
  })
  return { autorData: await fetchAutorData(slug), notasData }
}
