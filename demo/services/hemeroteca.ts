/*
 * Plays a newspaper archive in three steps. The feed lists a day's scans by path, the signing
 * service turns such a path into an address that expires, and the scan routes open only with a
 * matching signature. Signing needs a token from the login, whereas the feed takes a key in a
 * header. Signatures are recomputed rather than stored, so the tokens, their expiry and a login
 * count are the only state, and expiry follows the demo's clock.
 */
import { createHash } from 'node:crypto'
import { edicionDeArchivo } from '../prensa/edicion'
import { originOf, type Service } from './context'

const KEY = 'demo'
const TOKEN_SECONDS = 3600
const ADDRESS_MS = 10 * 60_000
const [FIRST, LAST] = ['1916-10-01', '2000-12-31']

/** On these days nobody printed a newspaper. */
const HOLIDAYS = ['01-01', '12-25']

/**
 * Both ends of the range are included, and dates compare as text. An empty date sorts before the
 * first day and so has no pages, which the scan routes rely on for names they cannot read.
 */
const pagesOf = (date: string) =>
  date < FIRST || date > LAST || HOLIDAYS.includes(date.slice(5)) ? [] : edicionDeArchivo(date)

/**
 * The path and the expiry both go into the hash, so changing either in an address gives another
 * signature.
 */
const signature = (path: string, expires: number) =>
  createHash('sha256').update(`${path}|${expires}|archivo`).digest('hex').slice(0, 24)

/** The archive's feed, its signing service, and its scans, which only a signed address opens. */
export const hemeroteca: Service = (app, demo) => {
  // Each token with the time, in milliseconds, until which it is good.
  const tokens = new Map<string, number>()
  let logins = 0
  demo.onReset(() => tokens.clear())

  // The prefix goes into the address but not into the signature, because the scan routes rebuild
  // the path from folder and file alone. The path must therefore be passed as the feed gives it,
  // starting with /scans/ or /minis/.
  const sign = (origin: string, path: string) => {
    const expires = demo.now() + ADDRESS_MS
    return `${origin}${app.prefix}${path}?vence=${expires}&sig=${signature(path, expires)}`
  }

  interface FeedQuery {
    fecha: string
    limit: number
    offset: number
  }
  // Fastify turns limit and offset from text into numbers and fills in the defaults, so the
  // handler can slice with them. A bad or missing date, or a missing publicacion, is refused
  // before the handler checks the key.
  const feedSchema = {
    querystring: {
      type: 'object',
      required: ['publicacion', 'fecha'],
      properties: {
        fecha: { type: 'string', format: 'date' },
        limit: { type: 'integer', minimum: 1, default: 100 },
        offset: { type: 'integer', minimum: 0, default: 0 },
      },
    },
  }
  app.get<{ Querystring: FeedQuery }>('/feed', { schema: feedSchema }, (request, reply) => {
    if (request.headers['x-api-key'] !== KEY) return reply.code(401).send({ error: 'The key is wrong' })
    // Limit and offset count on the reversed list, while the total is that of the whole day.
    const { fecha, limit, offset } = request.query
    const rows = pagesOf(fecha).map(({ letra, pagina }) => {
      // Page 7 of section A on 1950-03-05 becomes 1950/03/05/a-007.jpg.
      const file = `${fecha.replaceAll('-', '/')}/${letra.toLowerCase()}-${String(pagina.numero).padStart(3, '0')}.jpg`
      return {
        imagepath: `/scans/${file}`,
        imagemini: `/minis/${file}`,
        publicationdate: fecha,
        publication: 'El Trevandal',
        section: letra,
        title: pagina.seccion,
        name: `${letra}-${String(pagina.numero).padStart(3, '0')}.jpg`,
      }
    })
    // The archive lists its scans from the last one on.
    return reply.send({ total: rows.length, limit, offset, results: rows.reverse().slice(offset, offset + limit) })
  })

  app.post<{ Body: { apiKey?: string; appId?: string } | undefined }>('/api/auth.aspx', (request, reply) => {
    const { apiKey, appId } = request.body ?? {}
    if (apiKey !== KEY || !appId) return reply.code(401).send({ error: 'There is no such app' })
    const token = `archivo-${++logins}`
    tokens.set(token, demo.now() + TOKEN_SECONDS * 1000)
    return reply.send({ access_token: token, token_type: 'Bearer', expires_in: TOKEN_SECONDS, app_id: appId })
  })

  // Registering a scope of its own confines the hook to the two signing routes; on the outer app
  // it would also stand before the routes registered after it, such as the scans.
  app.register(async (signing) => {
    signing.addHook('onRequest', async (request, reply) => {
      // A missing or unknown token counts as expired at time 0, so it fails the same test as one
      // that has run out.
      const expires = tokens.get(request.headers.authorization?.replace('Bearer ', '') ?? '') ?? 0
      if (expires < demo.now()) return reply.code(401).send({ error: 'This token is not valid, or not any more' })
    })
    signing.post<{ Body: { files: string[] } }>('/api/tokens-batch.aspx', (request) => ({
      tokens: request.body.files.map((File) => ({ File, Url: sign(originOf(request), File) })),
    }))
    signing.get<{ Querystring: { file: string } }>('/api/token.aspx/hemeroteca', (request) => ({
      Url: sign(originOf(request), request.query.file),
    }))
  })

  for (const folder of ['scans', 'minis']) {
    app.get<{ Params: { '*': string }; Querystring: { vence?: string; sig?: string } }>(
      `/${folder}/*`,
      async (request, reply) => {
        const rest = request.params['*']
        const expires = Number(request.query.vence)
        const isSigned = request.query.sig === signature(`/${folder}/${rest}`, expires)
        // Setting the demo's clock more than ten minutes ahead also closes addresses signed
        // before.
        if (!isSigned || expires < demo.now()) return reply.code(403).send({ error: 'This address is not signed' })
        // The letter must be a, b or c but does not choose the page; the number does, with 007
        // reading index 6.
        const [, date = '', number] = /^(\d{4}\/\d\d\/\d\d)\/[a-c]-(\d{3})\.jpg$/.exec(rest) ?? []
        const page = pagesOf(date.replaceAll('/', '-'))[Number(number) - 1]
        if (!page) return reply.code(404).send({ error: 'There is no such page' })
        return reply.type('image/jpeg').send(await demo.imprimir(page.pagina, 'sola', folder === 'minis'))
      },
    )
  }
}
