import { HemerotecaService } from './HemerotecaService'

const request = jest.spyOn(globalThis, 'fetch')

const row = (number: number) => ({
  publicationdate: '1950-03-01',
  section: 'A',
  name: `A-${number}.jpg`,
  imagepath: `/scans/${number}.jpg`,
  imagemini: `/minis/${number}.jpg`,
})

/** What the archive answers, by a part of the address. */
let answers: Record<string, (url: URL, init?: RequestInit) => Response>
const asked = (part: string) => request.mock.calls.map(([url]) => String(url)).filter((url) => url.includes(part))

let logins = 0
beforeEach(() => {
  answers = {
    '/feed': ({ searchParams }) => {
      const offset = Number(searchParams.get('offset') ?? 0)
      const results = Array.from({ length: Math.min(100, 250 - offset) }, (_, i) => row(offset + i + 1))
      return Response.json({ total: 250, limit: 100, offset, results })
    },
    '/api/auth': () => Response.json({ access_token: `token-${++logins}`, expires_in: 3600 }),
    '/api/tokens-batch': (_, init) => {
      const { files } = JSON.parse(init!.body as string) as { files: string[] }
      return Response.json({ tokens: files.map((File) => ({ File, Url: `https://firma.test/imagen${File}?sig=1` })) })
    },
    '/api/token.aspx': ({ searchParams }) =>
      Response.json({ Url: `https://firma.test/imagen${searchParams.get('file')}?sig=2` }),
    '/imagen': () => new Response('foto', { headers: { 'content-type': 'image/webp; x=1' } }),
  }
  request.mockReset().mockImplementation(async (input, init) => {
    const url = new URL(input as string)
    return Object.entries(answers).find(([part]) => url.pathname.startsWith(part))![1](url, init)
  })
})

const DATE = '1950-03-01'

it('gives all pages with their thumbnails, and the first one with its scan', async () => {
  const service = new HemerotecaService()
  const pages = await service.getSignedPageData(DATE)
  expect(pages).toHaveLength(250)
  expect(pages[0]).toEqual({
    id: 195003011,
    url: 'https://firma.test/imagen/scans/1.jpg?sig=2',
    urlt: `data:image/webp;base64,${btoa('foto')}`,
    doble: '0',
    spreadBehavior: 'single',
    referencia: 'A A-1.jpg',
  })
  expect(pages[249]).toMatchObject({ url: '', referencia: 'A A-250.jpg' })
  expect((await service.refreshSignedPageImage(DATE, pages[249]!.id)).url).toContain('/scans/250.jpg')
  // Every reply counts its pages from 0 on, so the ids derived from them meet.
  expect(new Set(pages.map(({ id }) => id)).size).toBe(250)
  expect(asked('/feed').map((url) => url.split('limit=')[1])).toEqual(['100', '100&offset=100', '100&offset=200'])
  expect(asked('/feed')[0]).toContain('publicacion=El%20Trevandal&fecha=1950-03-01')
  expect(asked('/api/auth')).toHaveLength(1)
})

it('exchanges a refused token once', async () => {
  answers['/api/tokens-batch'] = () => new Response('', { status: 401 })
  const loading = new HemerotecaService().getSignedPageData(DATE)
  await expect(loading).rejects.toThrow('No pudimos firmar las miniaturas de la hemeroteca')
  expect(asked('/api/tokens-batch')).toHaveLength(2)
  expect(asked('/api/auth')).toHaveLength(2)
})

it.each([
  [3600, 50 * 60],
  [60, 60],
  [undefined, 50 * 60],
])('uses a token that is good for %s seconds for %s', async (expires_in, seconds) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] })
  answers['/api/auth'] = () => Response.json({ access_token: 'token', expires_in })
  const service = new HemerotecaService()
  await service.getJwtToken()
  jest.setSystemTime(Date.now() + seconds * 1000 - 1)
  expect(service.getCachedJwtToken()).toBe('token')
  jest.setSystemTime(Date.now() + 1)
  expect(service.getCachedJwtToken()).toBeUndefined()
  jest.useRealTimers()
})

it('asks for no signature when nobody waits for the pages, or when there are none', async () => {
  const service = new HemerotecaService()
  const loading = service.getSignedPageData(DATE)
  service.clearSignedPageSession(DATE)
  expect(await loading).toEqual([])

  answers['/feed'] = () => Response.json({ total: 0, results: [] })
  expect(await service.getSignedPageData('1950-12-25')).toEqual([])
  expect(asked('/api/')).toEqual([])
})

it('takes an error that is sent for an answer for no day without an edition', async () => {
  answers['/feed'] = () => Response.json({ error: 'Internal error' })
  await expect(new HemerotecaService().getSignedPageData(DATE)).rejects.toThrow('No pudimos cargar la hemeroteca')
})

it('lets a date that is opened again keep its pages when the first load ends late', async () => {
  const service = new HemerotecaService()
  const first = service.getSignedPageData(DATE)
  const second = service.getSignedPageData(DATE)
  expect(await first).toEqual([])
  const [page] = await second
  expect((await service.refreshSignedPageImage(DATE, page!.id)).url).toBe(page!.url)
})

it('names the settings that a build lacks', async () => {
  const config = { feedUrlBase: 'a', feedApiKey: '', authUrlBase: 'a', authApiKey: '', authAppId: '', pageLimit: 100 }
  await expect(new HemerotecaService(config).getSignedPageData(DATE)).rejects.toThrow(
    'Configuración incompleta de Hemeroteca: HEMEROTECA_FEED__KEY, HEMEROTECA_AUTH__KEY',
  )
})

it('keeps secrets and long texts out of the log', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation()
  const body = { access_token: 'secreto', message: 'x'.repeat(700) }
  answers['/api/tokens-batch'] = () => Response.json(body, { status: 500 })
  await expect(new HemerotecaService().getSignedPageData(DATE)).rejects.toThrow()
  await new Promise(setImmediate)
  expect(error.mock.lastCall!.at(-1)).toMatchObject({
    status: 500,
    body: { access_token: '[redacted]', message: `${'x'.repeat(500)}...` },
  })
})
