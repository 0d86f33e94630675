import type { Usuario } from '@/domain/entities/usuario'
import { log } from '@/shared/lib/log'
import { parseUsuario } from '@/shared/utils/parsers/parseUsuario'
import { decodeJson, readRecord, readText, type Raw } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'
import { PIANO_ROUTES } from './pianoRoutes'

export const OFFLINE = 'Error de conexión. Verifica tu internet e intenta nuevamente.'

export const piano = createClient({
  base: 'API_BASE_PIANO',
  headers: () => ({ Accept: 'application/json' }),
  timeout: 20_000,
})

/** The reader behind the credentials or the token; or the service's refusal, which may be without words. */
type SessionReply = { usuario: Usuario } | { refusal: string }

/** Sessions and accounts at the account back end. Rejects, in words for the reader, for anything but an answer. */
export const pianoApi = {
  async login(email: string, pass: string) {
    const response = await piano.send(PIANO_ROUTES.auth.login, { method: 'POST', json: { email, pass } })
    return readSession(
      await readAccountReply(response, { webPage: 'Error de configuración: URL del servidor incorrecta' }),
    )
  },

  async refreshToken(token: string) {
    const response = await piano.send(PIANO_ROUTES.auth.token, { method: 'POST', query: { refresh_token: token } })
    return readSession(await readAccountReply(response))
  },

  async deleteAccount(email: string, pass: string) {
    const response = await piano.send(PIANO_ROUTES.user.delete, { method: 'POST', json: { email, pass } })
    const { code, message, error } = await readAccountReply(response)
    const success = code === 1
    return { success, message: success ? readText(message) : readText(error) || readText(message) }
  },
}

/** Whether an answer with a good status refuses all the same. */
export const isRefusal = ({ error, code, success }: Raw) => Boolean(error) || code === 0 || success === false

interface ReplyRules {
  /** What the reader is told when a web page came instead of an answer. */
  webPage?: string
  /** What other text stands for that came with a good status; without it such text is no answer. */
  plainText?: Raw
}

export async function readAccountReply(
  response: Response,
  { webPage = INVALID_REPLY, plainText }: ReplyRules = {},
): Promise<Raw> {
  const { ok, status, headers } = response
  const text = await response.text()
  const reply = decodeJson(text)
  if (reply === undefined) {
    const isWebPage = text.trimStart().startsWith('<')
    if (plainText && ok && !isWebPage) return plainText
    // Half an answer may hold the reader's tokens, so nothing of it goes to the log.
    log.error('[pianoApi] The reply is not JSON', { status, type: headers.get('content-type'), length: text.length })
    throw new ApiError(isWebPage ? webPage : INVALID_REPLY, status)
  }
  const record = readRecord(reply)
  if (ok) return record
  throw new ApiError(readText(record.message) || readText(record.error) || `Error HTTP ${status}`, status)
}

function readSession(reply: Raw): SessionReply {
  if (isRefusal(reply)) return { refusal: readText(reply.message) }
  // Nobody can be greeted for an empty answer, and no later request could be made for them.
  if (!reply.sub && !reply.access_token && !reply.refresh_token) throw new ApiError(INVALID_REPLY)
  return { usuario: parseUsuario(reply) }
}

/** What the reader is told of a failed account request: a service that never answers is a lost connection to them. */
export function accountFailure(error: unknown, otherwise: string) {
  const text = error instanceof Error ? error.message : ''
  return /Network|fetch|timeout/.test(text) ? OFFLINE : text || otherwise
}
