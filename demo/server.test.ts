/*
 * Exercises the demo server over real HTTP. Before each test a new server opens on a free local
 * port, so queued answers, recorded requests and a moved clock do not pass from one test to the
 * next. The helpers read the shared origin at the moment of the call and thus follow a restart
 * inside a test. The tests go from content and refusals through cross-origin calls and the control
 * address to the browser build, which is served from a temporary folder.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { brotliCompressSync } from 'node:zlib'
import type { FastifyInstance } from 'fastify'
import { createDemoServer } from './server'

const CONTENT = '/servicios/contenido'
/**
 * The moment at which the clock stands still in most tests; without it, answers taken at different
 * times could not be compared whole.
 */
const NOW = Date.parse('2026-03-04T15:30:20Z')

const COLLECTIONS = [
  '4W4RIWJ6ERFLPH7GOGIVSDJA2A',
  'ESXZNJZ5VJGNTAP5RA6QXVLYEY',
  'EDN67BDUHRHOZNQ5642HCDZWHU',
  'Z45JQYLCQNHJZDZIK5EIXTMZJ4',
  'CORTOWHZPVA47J6KCWQME5TF7U',
  'GCERBH4VGZBPFOGIC6OQB7GVHI',
  'PH4B6GQ5XBA7NM3XH2L2EBNAPA',
  '2BHDJQUIRVCQDC3BIAJOOVNEKY',
  'MKGX6ULJOBDHFNQDUC655VB6MI',
  'MW66GUGUBZDM5DG5MRWGHJNOD4',
]
/**
 * The pieces are joined and then split at single spaces, so each piece but the last must end in
 * one, or two slugs would fuse. A slug may hold a slash, as a subsection does.
 */
const SECTIONS = (
  'nacion mundo cultura deportes espectaculos metropoli estados opinion-seccion cartera periodismo-de-investigacion ' +
  'el-trev-explica tendencias quorvix menu de-ultima ciencia-y-salud destinos autopistas tiempo-de-relojes ' +
  'minuto-x-minuto cultura/mirellandura descubre-y-compra descubre carton'
).split(' ')

const collectionUrl = (id: string) => `${CONTENT}/collections?website=ruredezevuv&_id=${id}`
const sectionUrl = (slug: string) =>
  `${CONTENT}/search/published?website=ruredezevuv&section=${encodeURIComponent(`/${slug}`)}`
const storyUrl = (query: string) => `${CONTENT}/stories?website=ruredezevuv&${query}`
const FRONT_PAGE = collectionUrl(COLLECTIONS[0]!)

let server: FastifyInstance
let origin: string
async function start(options: Parameters<typeof createDemoServer>[0]) {
  // The previous server is closed first, and there is none on the first call. Port 0 lets the
  // system choose a free port, which is why the origin is taken from what listen returns.
  await server?.close()
  server = createDemoServer(options)
  origin = await server.listen({ port: 0, host: '127.0.0.1' })
}
const ask = (url: string, init?: RequestInit) => fetch(origin + url, init)
const get = async (url: string) => (await ask(url)).json()

beforeEach(() => start({ now: () => NOW }))
afterAll(() => server.close())

interface Element {
  _id: string
  headlines_basic: string
  display_date: string
  canonical_url: string
}

describe('content', () => {
  it('answers the story of everything that a list names, by id and by address', async () => {
    const lists = [...COLLECTIONS.map(collectionUrl), ...SECTIONS.map(sectionUrl)]
    // Keyed by id, so a note that stands in several lists is asked for once.
    const listed = new Map<string, Element>()
    for (const url of lists) {
      const { content_elements: elements } = (await get(url)) as { content_elements: Element[] }
      expect(elements.length).toBeGreaterThanOrEqual(4)
      // A list must not name the same note twice.
      expect(new Set(elements.map(({ _id }) => _id)).size).toBe(elements.length)
      for (const element of elements) listed.set(element._id, element)
    }

    for (const { _id, canonical_url } of listed.values()) {
      expect(_id).toMatch(/^[A-Z0-9]{26}$/)
      const [byId] = await get(storyUrl(`_id=${_id}`))
      const [byAddress] = await get(storyUrl(`website_url=${canonical_url}`))
      expect(byId).toMatchObject({ _id, canonical_url })
      expect(byAddress).toEqual(byId)
      // A story may point to others by id, and each of those has to be answered as well.
      const references = byId.content_elements.filter(({ type }: { type: string }) => type === 'reference')
      for (const { referent } of references) {
        expect((await ask(storyUrl(`_id=${referent.id}`))).status).toBe(200)
      }
    }
  })

  it('dates the notes from the present moment, and alike in one request and the next', async () => {
    // The server reads this variable through the closure, so adding to it moves the clock without
    // a restart.
    let now = NOW
    await start({ now: () => now })
    const dates = async () => ((await get(FRONT_PAGE)).content_elements as Element[]).map((note) => note.display_date)

    const first = await dates()
    // From 15:30:20 to 15:50:20 the dates must not move. Were they counted back from the exact
    // moment of each request, all would shift by twenty minutes.
    now += 20 * 60_000
    expect(await dates()).toEqual(first)
    now += 24 * 60 * 60_000
    const nextDay = await dates()
    // A day later the dates have to follow: the first note is under twelve hours old, and none
    // lies in the future.
    expect(Date.parse(nextDay[0]!)).toBeGreaterThan(now - 12 * 60 * 60_000)
    expect(nextDay.every((date) => Date.parse(date) <= now)).toBe(true)
  })

  it('finds notes by words without their accents, those with the word in the headline first', async () => {
    const search = async (query: string) =>
      (await get(`/servicios/buscador?queryly_key=demo&batchsize=50&query=${encodeURIComponent(query)}`)).items
    // Capitals and a missing accent still find "ciclovía", and the note with the word in its
    // headline comes first.
    const [first] = await search('CICLOVIA ciudad')
    expect(first).toMatchObject({ title: expect.stringContaining('ciclovía'), link: expect.stringContaining('http') })
    // One unknown word is enough to find nothing, and a query without a single word finds nothing
    // either, rather than everything.
    expect(await search('ciclovia zzzz')).toEqual([])
    expect(await search('¿?')).toEqual([])
  })
})

// A missing or malformed parameter is a 400 and an unknown id a 404, but an unknown section is an
// empty list with 200.
it.each([
  [`${CONTENT}/collections`, 400],
  [collectionUrl('NINGUNA'), 404],
  [storyUrl('_id=NINGUNA'), 404],
  [storyUrl(''), 400],
  [sectionUrl('no-existe'), 200],
  ['/servicios/buscador?query=a', 400],
  ['/servicios/sitio/menu/lista', 401],
  ['/servicios/nada', 404],
  ['/resizer/nada.jpg', 404],
  ['/resizer/congreso.jpg?width=ancho', 400],
])('answers %s with %i', async (url, status) => {
  expect((await ask(url)).status).toBe(status)
})

it('lets other origins ask, with the headers that the app sends, also where the answer is a failure', async () => {
  const preflight = await ask('/servicios/sitio/menu/lista', {
    method: 'OPTIONS',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-method': 'GET',
      'access-control-request-headers': 'authorization',
    },
  })
  expect(preflight.status).toBe(204)
  expect(preflight.headers.get('access-control-allow-headers')).toContain('authorization')

  // The helper is declared further down, which works because this body runs only once the module
  // has loaded. A browser hides a failure from the app unless it too carries the cross-origin
  // header.
  await control('POST', 'answers', { route: '/servicios', status: 503 })
  const failure = await ask(FRONT_PAGE)
  expect([failure.status, failure.headers.get('access-control-allow-origin')]).toEqual([503, '*'])
})

/**
 * The JSON content type goes along only with a payload, because Fastify refuses an empty body that
 * claims to be JSON.
 */
const control = (method: 'POST' | 'PUT' | 'DELETE', path: string, payload?: object) =>
  ask(`/control/${path}`, {
    method,
    ...(payload && { headers: { 'content-type': 'application/json' }, body: JSON.stringify(payload) }),
  })

describe('control address', () => {
  it('changes the next answers of one route, then lets it go on', async () => {
    const deportes = sectionUrl('deportes')
    const normal = await get(deportes)
    // The four calls queue up and are used in this order: two 503, then one answer each for the
    // empty list, the changed note and the raw body. Without times, a rule serves once. The route
    // writes the slash plainly although the request sends it encoded.
    await control('POST', 'answers', { route: '/servicios/*section=/deportes', status: 503, times: 2 })
    await control('POST', 'answers', { route: '/servicios/*section=/deportes', empty: true })
    await control('POST', 'answers', { route: '/servicios/*section=/deportes', change: { headlines_basic: 'Otro' } })
    await control('POST', 'answers', { route: '/servicios/*section=/deportes', body: '<html>' })

    // Another section does not match the route, so it is answered as usual and uses up none of the
    // queue.
    expect((await ask(sectionUrl('mundo'))).status).toBe(200)
    expect((await ask(deportes)).status).toBe(503)
    expect((await ask(deportes)).status).toBe(503)
    expect(await get(deportes)).toEqual({ content_elements: [] })
    const changed = await get(deportes)
    // The change touches the first element only; the second must equal the one from before.
    expect(changed.content_elements[0].headlines_basic).toBe('Otro')
    expect(changed.content_elements[1]).toEqual(normal.content_elements[1])
    expect(await (await ask(deportes)).text()).toBe('<html>')
    // With the queue used up, the route answers as it did at the start.
    expect(await get(deportes)).toEqual(normal)
  })

  it('tells what arrived', async () => {
    const headers = { authorization: 'Bearer demo' }
    await ask('/servicios/sitio/menu/lista', { headers })
    await ask(sectionUrl('deportes'))
    // The route filter takes the beginning of an address. The second count is two although the
    // control address was itself asked in between, so control calls are not recorded.
    expect(await get('/control/requests?route=/servicios/sitio')).toEqual([
      expect.objectContaining({ path: '/servicios/sitio/menu/lista', headers: expect.objectContaining(headers) }),
    ])
    expect(await get('/control/requests')).toHaveLength(2)
  })

  it('sets the clock and the version check, and resets both', async () => {
    const version = '/servicios/app/app/version?platform=android&current_version=3'
    // Kept to compare with after the reset, which has to bring back both the clock given at the
    // start and the first version settings.
    const initial = [await get(version), await get(FRONT_PAGE)]
    await control('PUT', 'app-version', { update_mode: 'force', min_version: 9 })
    await control('PUT', 'clock', { now: '2030-01-01T12:00:00Z' })
    expect(await get(version)).toMatchObject({ update_mode: 'force', min_version: 9 })
    expect((await get(FRONT_PAGE)).content_elements[0].display_date).toMatch(/^2030-01-01/)
    await control('POST', 'reset')
    expect([await get(version), await get(FRONT_PAGE)]).toEqual(initial)
  })

  // In order: no route, a misspelt field, a status out of range, a date that cannot be read and an
  // unknown mode.
  it.each([
    ['POST', 'answers', { status: 503 }],
    ['POST', 'answers', { route: '/servicios', estatus: 503 }],
    ['POST', 'answers', { route: '/servicios', status: 9 }],
    ['PUT', 'clock', { now: 'mañana' }],
    ['PUT', 'app-version', { update_mode: 'siempre' }],
  ] as const)('refuses %s %s %j', async (method, path, payload) => {
    expect((await control(method, path, payload)).status).toBe(400)
  })
})

describe('browser build', () => {
  // Made while the tests are being collected, so the files exist before the first server that
  // serves them starts.
  const dist = mkdtempSync(join(tmpdir(), 'dist-'))
  const write = (file: string, text: string | Buffer) => {
    mkdirSync(dirname(join(dist, file)), { recursive: true })
    writeFileSync(join(dist, file), text)
  }
  write('index.html', 'portada')
  // The twin holds other words than the plain page, which lets a test tell which of the two was
  // sent.
  write('index.html.br', brotliCompressSync('portada comprimida'))
  write('favicon.ico', 'icono')
  write('_expo/static/js/app-1a2b.js', 'código')
  afterAll(() => rmSync(dist, { recursive: true }))

  // Runs after the outer hook and replaces the server opened there. No clock is passed, as these
  // answers carry no dates.
  beforeEach(() => start({ dist }))

  // Page addresses get the index, even one with a stray percent sign. A missing script or picture
  // is a 404 instead, so that HTML never arrives in its place. Only the file with a hash in its
  // name may be cached for good.
  it.each([
    ['/', 200, 'portada', 'no-cache'],
    ['/nacion/algo/', 200, 'portada', 'no-cache'],
    ['/seccion/deportes?a=1', 200, 'portada', 'no-cache'],
    ['/nacion/100%/', 200, 'portada', 'no-cache'],
    ['/favicon.ico', 200, 'icono', 'no-cache'],
    ['/_expo/static/js/app-1a2b.js', 200, 'código', 'public, max-age=31536000, immutable'],
    ['/_expo/static/js/app-vieja.js', 404, expect.stringContaining('There is no'), null],
    ['/assets/nada.png', 404, expect.stringContaining('There is no'), null],
  ])('answers %s with %i', async (url, status, body, cacheControl) => {
    // Left to itself, fetch asks for compressed answers and would receive the twin.
    const answer = await ask(url, { headers: { 'accept-encoding': 'identity' } })
    expect([answer.status, await answer.text(), answer.headers.get('cache-control')]).toEqual([
      status,
      body,
      cacheControl,
    ])
  })

  it('sends the compressed twin of a page to who can read it', async () => {
    const answer = await ask('/nacion/algo/', { headers: { 'accept-encoding': 'gzip, br' } })
    expect(await answer.text()).toBe('portada comprimida')
    expect(answer.headers.get('content-type')).toContain('text/html')
  })

  it("opens the club's own page on the club's host", async () => {
    const body = await new Promise((resolve) => {
      // Goes through node:http, which sends the given Host header as it stands. The promise
      // settles with the first chunk, so the name has to be in it.
      const headers = { host: 'club.localhost:4000' }
      request(origin, { headers }, (answer) => answer.setEncoding('utf8').on('data', resolve)).end()
    })
    expect(body).toContain('Club El Trevandal')
  })
})
