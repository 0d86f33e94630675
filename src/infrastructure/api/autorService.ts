import type { NotaSummary } from '@/domain/entities/nota'
import { log } from '@/shared/lib/log'
import { elementsOf } from '@/shared/utils/parsers/notaFields'
import { parseMultipleNotasAutor, parseNotaAutor } from '@/shared/utils/parsers/parseNotaAutor'
import { readAt } from '@/shared/utils/read'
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

/** What the service sends for somebody who has signed nothing. */
const saysNone = (reply: unknown) =>
  readAt(reply, 'status') === -1 ||
  readAt(reply, 'message') === 'NOK' ||
  Array.isArray(readAt(reply, 'result', 'Items'))

/** What the author signed. Somebody without notes is no failure. */
export async function fetchAutorNotas(author: string): Promise<{ notas: NotaSummary[] }> {
  const reply = await ask('autor notas', '/search/published/author', { author })
  if (saysNone(reply)) return { notas: [] }
  if (Array.isArray(reply)) return parseMultipleNotasAutor(reply)
  const notasData = parseNotaAutor(reply)
  // An error that is sent for an answer does not say that there are none.
  if (!notasData.notas.length && !elementsOf(reply)) throw new ApiError(INVALID_REPLY)
  return notasData
}

/** Profile and notes for the author's page. The notes may fail alone, and `notasError` then says why. */
export async function fetchScreenAutorData(slug: string) {
  let notasError: unknown = null
  const notasData = await fetchAutorNotas(slug).catch((error: unknown) => {
    log.error('❌ [autorService] Error en fetchAutorNotas:', error)
    notasError = error
    return { notas: [] }
  })
  return { autorData: await fetchAutorData(slug), notasData, notasError }
}
