import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import {
  parseHemerotecaFeedResponse,
  parseSignedUrl,
  parseSignedUrls,
  sortHemerotecaPages,
  type HemerotecaPage,
} from '@/shared/utils/parsers/parseHemeroteca'
import { readNumber, readRecord, readText } from '@/shared/utils/read'
import { createClient, type TokenSource } from './client'

const PUBLICATION = 'El Trevandal'
const APP_ID = 'TR_hemeroteca'
const PAGE_LIMIT = 100
const MAX_TOKEN_MS = 50 * 60_000
const SIGNING_MS = 15_000
const MAX_THUMBNAIL_BYTES = 1_048_576

const feed = createClient({
  base: 'HEMEROTECA_FEED_URL_BASE',
  headers: () => ({ Accept: 'application/json', 'x-api-key': setting('HEMEROTECA_FEED__KEY') }),
  timeout: 20_000,
})

const service = {
  base: 'HEMEROTECA_AUTH_URL_BASE',
  headers: () => ({ Accept: 'application/json' }),
  timeout: SIGNING_MS,
} as const
const login = createClient(service)
const signer = createClient({ ...service, token: createSigningToken() })

/** All pages of a date ("1950-03-01"), in the order of the archive. */
export async function fetchHemerotecaPages(dateIso: string) {
  const pages: HemerotecaPage[] = []
  let offset = 0
  while (true) {
    const search = `?publicacion=${encodeURIComponent(PUBLICATION)}&fecha=${dateIso}&limit=${PAGE_LIMIT}`
    const reply = await feed.read(
      search + (offset ? `&offset=${offset}` : ''),
      {},
      () => 'No pudimos cargar la hemeroteca',
    )
    const part = parseHemerotecaFeedResponse(reply)
    pages.push(...part.pages)
    const next = part.offset + part.limit
    // A feed that does not move on would be asked for the same pages for ever.
    if (!part.pages.length || next <= offset || next >= part.total) return sortHemerotecaPages(pages)
    offset = next
  }
}

/** The signed address of every path, or none at all. */
export async function signHemerotecaThumbnails(paths: string[]) {
  const reply = await signer.read(
    '/api/tokens-batch.aspx',
    { method: 'POST', json: { files: [...new Set(paths)] } },
    () => 'No pudimos firmar las miniaturas de la hemeroteca',
  )
  const signed = parseSignedUrls(reply)
  return paths.map((path) => {
    const url = signed.get(path)
    if (!url) throw new Error('Respuesta inválida al firmar miniaturas de la hemeroteca')
    return url
  })
}

export async function signHemerotecaImage(path: string) {
  const reply = await signer.read(
    '/api/token.aspx/hemeroteca/',
    { query: { file: path } },
    () => 'No pudimos firmar la imagen de la hemeroteca',
  )
  const url = parseSignedUrl(reply, path)
  if (!url) throw new Error('Respuesta inválida al firmar la imagen de la hemeroteca')
  return url
}

/** The thumbnail itself, as an address that does not expire. */
export async function downloadHemerotecaThumbnail(signedUrl: string) {
  const response = await fetchWithTimeout(signedUrl, {
    headers: { Accept: 'image/*' },
    timeout: SIGNING_MS,
    maxContentLengthBytes: MAX_THUMBNAIL_BYTES,
  })
  if (!response.ok) throw new Error('No pudimos descargar las miniaturas de la hemeroteca')
  const bytes = new Uint8Array(await response.arrayBuffer())
  if (!bytes.length) throw new Error('Miniatura inválida de hemeroteca')
  return `data:${typeOf(response, signedUrl)};base64,${toBase64(bytes)}`
}

function typeOf(response: Response, address: string) {
  const declared = response.headers.get('content-type')?.split(';')[0]!.trim().toLowerCase() ?? ''
  if (declared.startsWith('image/')) return declared
  const [, ending = 'jpeg'] = /\.(png|webp|gif)$/i.exec(address.split('?')[0]!) ?? []
  return `image/${ending.toLowerCase()}`
}

/** In slices: a whole picture has more bytes than a call takes arguments. */
function toBase64(bytes: Uint8Array) {
  const SLICE = 0x8000
  let text = ''
  for (let i = 0; i < bytes.length; i += SLICE) text += String.fromCharCode(...bytes.subarray(i, i + SLICE))
  return btoa(text)
}

/** Lives in memory, for as long as the service says and never the full hour that it allows. */
function createSigningToken(): TokenSource {
  let held: { token: string; expiresAt: number } | undefined
  let asking: Promise<string> | undefined

  async function authenticate() {
    const json = { apiKey: setting('HEMEROTECA_AUTH__KEY'), appId: APP_ID }
    const request = { method: 'POST', json }
    const reply = readRecord(await login.read('/api/auth.aspx', request, () => 'No pudimos autenticar la hemeroteca'))
    const token = readText(reply.access_token)
    if (!token) throw new Error('Respuesta inválida de autenticación Hemeroteca')
    const lifetime = (readNumber(reply.expires_in) || Infinity) * 1000
    held = { token, expiresAt: Date.now() + Math.min(lifetime, MAX_TOKEN_MS) }
    return token
  }

  return {
    async get() {
      if (held && Date.now() < held.expiresAt) return held.token
      // Callers at the same time share one login.
      return (asking ??= authenticate().finally(() => (asking = undefined)))
    },
    async drop() {
      held = undefined
    },
  }
}
