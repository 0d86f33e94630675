/*
 * Serves the printed edition in two halves: a login and a page list that work with tokens, and
 * picture routes that ask for none. A login puts a token into a set, and the page list looks it up
 * there. The list names picture files by date and page number, and the picture routes take those
 * names apart to find the same sheet again. Sheets are worked out for each request from the date
 * and the demo's clock, so only the tokens and their count are kept here.
 */
import type { FastifyInstance } from 'fastify'
import sharp from 'sharp'
import { dayBefore, edicionDelDia, fechaDeHoy } from '../../prensa/edicion'
import { originOf, type Demo } from '../context'

const ROOT = '/ServicesEdicionDigital'
const ACCOUNT = { username: 'servicio@example.com', password: 'demo' }
const PORTADAS = 8

const compact = (date: string) => date.replaceAll('-', '')
/**
 * Turns 20260305 into 2026-03-05; text that is not eight digits comes back unchanged.
 */
const dashed = (fecha: string) => fecha.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3')

/** The printed edition's pages, for the service account alone, and their pictures, for everybody. */
export function edicion(app: FastifyInstance, demo: Demo) {
  const tokens = new Set<string>()
  // The count outlives a reset, so a token from before it is not handed out again: after edicion-1
  // and a reset, the next login gets edicion-2.
  let logins = 0
  demo.onReset(() => tokens.clear())

  app.post<{ Body: Partial<typeof ACCOUNT> | undefined }>(`${ROOT}/authenticate`, (request, reply) => {
    // A request without a body fails the comparison below and gets a 401 instead of throwing.
    const { username, password } = request.body ?? {}
    if (username !== ACCOUNT.username || password !== ACCOUNT.password) {
      return reply.code(401).send({ error: 'There is no such service account' })
    }
    const accessToken = `edicion-${++logins}`
    tokens.add(accessToken)
    return reply.send({ accessToken })
  })

  app.get<{ Params: { fecha: string } }>(`${ROOT}/Services/Edicion/Paginas/1/:fecha`, (request, reply) => {
    const token = request.headers.authorization?.replace('Bearer ', '') ?? ''
    if (!tokens.has(token)) return reply.code(401).send({ error: 'This token is not valid, or not any more' })
    const { fecha } = request.params
    if (!/^\d{8}$/.test(fecha)) return reply.code(400).send({ error: 'The date is written as 20260305' })

    const today = fechaDeHoy(demo.now())
    const date = dashed(fecha)
    // Dates of this form sort as text in the order of time, so a plain comparison finds a day
    // still to come. Its list is empty, not an error.
    if (date > today) return reply.send([])
    const base = `${originOf(request)}${app.prefix}`
    const sheets = edicionDelDia(date, today)
    // Not awaited, so the list goes out while the pages are still being printed.
    void printAhead(sheets, demo)
    const pages = sheets.map(({ numero, esDoble, referencia }) => {
      // Page 7 becomes 20260305-007.jpg. The picture routes accept exactly this shape, so a change
      // here needs the same change in their pattern.
      const file = `${fecha}-${String(numero).padStart(3, '0')}.jpg`
      // The id is made of month, day and page without the year: page 7 of 20260305 gives 305 * 100
      // + 7 = 30507.
      return {
        id: Number(fecha.slice(4)) * 100 + numero,
        numpagina: numero,
        url: `${base}/pages/${file}`,
        urlt: `${base}/thumbs/${file}`,
        doble: esDoble ? '1' : '0',
        referencia,
        fechaedicion: fecha,
      }
    })
    // The press delivers them as they are ready.
    return reply.send([
      ...pages.filter(({ numpagina }) => numpagina % 3),
      ...pages.filter((page) => !(page.numpagina % 3)),
    ])
  })

  for (const folder of ['pages', 'thumbs']) {
    app.get<{ Params: { file: string } }>(`/${folder}/:file`, async (request, reply) => {
      // A name of another shape leaves the date empty, which ends in the 404 below. Page 007 reads
      // index 6, and 000 reads index -1, which holds nothing and is a 404 too.
      const [, fecha = '', number] = /^(\d{8})-(\d{3})\.jpg$/.exec(request.params.file) ?? []
      const sheet = fecha && edicionDelDia(dashed(fecha), fechaDeHoy(demo.now()))[Number(number) - 1]
      if (!sheet) return reply.code(404).send({ error: `There is no page "${request.params.file}"` })
      const picture = await demo.imprimir(sheet.pagina, sheet.hoja, folder === 'thumbs')
      return reply.type('image/jpeg').header('cache-control', 'public, max-age=86400').send(picture)
    })
  }

  // The front pages hang in frames that are narrower than a page.
  app.get<{ Params: { fecha: string } }>('/portadas/:fecha(\\d{8}).jpg', async (request, reply) => {
    const [front] = edicionDelDia(dashed(request.params.fecha), fechaDeHoy(demo.now()))
    const page = await demo.imprimir({ ...front!.pagina, alto: 1833 })
    // Given both measures, sharp fills the frame and crops what sticks out rather than squeezing
    // the page.
    const picture = await sharp(page).resize({ width: 600, height: 1100 }).jpeg({ quality: 74 }).toBuffer()
    return reply.type('image/jpeg').header('cache-control', 'public, max-age=86400').send(picture)
  })
}

/** Who has the list will ask for the pages, from the first one on. */
async function printAhead(sheets: ReturnType<typeof edicionDelDia>, demo: Demo) {
  // One page at a time, in the order of the list. A page that fails is passed over so that those
  // after it still get their turn.
  for (const { pagina, hoja } of sheets) await demo.imprimir(pagina, hoja).catch(() => {})
}

/** The section "portada-impresa": today's front page and those before it. One of them has lost its picture. */
export function portadasImpresas(demo: Demo) {
  const today = fechaDeHoy(demo.now())
  return Array.from({ length: PORTADAS }, (_, i) => {
    const date = dayBefore(today, i)
    // The prefix is written out because this function has no app to ask for it; it must match
    // where the cover route is mounted.
    const picture = `/servicios/crm/portadas/${compact(date)}.jpg`
    return {
      _id: `PORTADA${compact(date)}`,
      headlines_basic: `Portada impresa del ${date}`,
      display_date: `${date}T12:00:00Z`,
      canonical_url: `/portada-impresa/${date}/`,
      taxonomy: { primary_section: { name: 'Portada Impresa' } },
      promo_items:
        i === 3
          ? {}
          : { basic: { additional_properties: { thumbnailResizeUrl: picture, fullSizeResizeUrl: picture } } },
    }
  })
}
