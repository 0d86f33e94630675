import { setting } from '@/shared/config/settings'
import { fetchWithTimeout, type RequestOptions } from '@/shared/utils/fetchWithTimeout'
import { decodeJson } from '@/shared/utils/read'
import type { SettingKey } from '../../../config/settings'

export const INVALID_REPLY = 'Respuesta inválida del servidor'

export class ApiError extends Error {
  name = 'ApiError'

  constructor(
    message: string,
    /** The service's HTTP status, when it answered. */
    readonly status?: number,
  ) {
    super(message)
  }
}

/** Where a client gets the token of its requests, and what it tells when the service refuses that token. */
export interface TokenSource {
  get: () => Promise<string>
  drop: () => Promise<void>
}

interface ClientOptions extends Pick<RequestOptions, 'timeout' | 'maxContentLengthBytes'> {
  /** The setting with the service's address. */
  base: SettingKey
  /** What follows the address in every request, such as "/api". */
  root?: string
  headers?: () => Record<string, string>
  /** Sent as a bearer token. One that is refused with 401 or 403 is exchanged once, and the request repeated once. */
  token?: TokenSource
}

export interface ApiRequest extends Omit<RequestOptions, 'headers' | 'body'> {
  headers?: Record<string, string>
  /** Absent values are left out. */
  query?: Record<string, string | number | boolean | undefined>
  /** Sent as JSON. */
  json?: unknown
}

/** One service of the newspaper. Nothing is sent while its address is not set. */
export function createClient({ base, root = '', headers: common, token, ...limits }: ClientOptions) {
  /** The service's answer, whatever its status. */
  async function send(path: string, { query, json, headers, ...request }: ApiRequest = {}) {
    const address = setting(base).replace(/\/$/, '')
    if (!address) throw new ApiError(`${base} is not configured`)
    const given = Object.entries(query ?? {}).filter(([, value]) => value !== undefined)
    const search = given.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`).join('&')
    const url = address + root + path + (search && `${path.includes('?') ? '&' : '?'}${search}`)

    const attempt = (bearer?: string) =>
      fetchWithTimeout(url, {
        ...limits,
        ...request,
        headers: {
          ...(json !== undefined && { 'Content-Type': 'application/json' }),
          ...common?.(),
          ...headers,
          ...(bearer !== undefined && { Authorization: `Bearer ${bearer}` }),
        },
        ...(json !== undefined && { body: JSON.stringify(json) }),
      })
    return token ? sendWithToken(token, attempt) : attempt()
  }

  /** The answer's value. Rejects for a status outside 2xx, with the words of `fail`, and for what is no JSON. */
  async function read(
    path: string,
    request?: ApiRequest,
    fail = (status: number, _statusText?: string) => `HTTP ${status}`,
  ) {
    const response = await send(path, request)
    if (!response.ok) throw new ApiError(fail(response.status, response.statusText), response.status)
    return readReply(response)
  }

  return { send, read }
}

const isRefused = ({ status }: Response) => status === 401 || status === 403

export async function sendWithToken(token: TokenSource, attempt: (bearer: string) => Promise<Response>) {
  const response = await attempt(await token.get())
  if (!isRefused(response)) return response
  await token.drop()
  return attempt(await token.get())
}

/** A web page or half an answer must not reach the reader in the parser's words. */
export async function readReply(response: Response): Promise<unknown> {
  const reply = decodeJson(await response.text())
  if (reply === undefined) throw new ApiError(INVALID_REPLY, response.status)
  return reply
}
