import { openHemerotecaEdition } from './hemerotecaEdition'

const request = jest.spyOn(globalThis, 'fetch')

const row = (number: number) => ({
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

it('gives all pages with their thumbnails, and the first one with its scan', async () => {
  const edition = openHemerotecaEdition('1950-03-01')
  const pages = await edition.load()
  expect(pages).toHaveLength(250)
  expect(pages![0]).toEqual({
    id: 1,
    url: 'https://firma.test/imagen/scans/1.jpg?sig=2',
    urlt: `data:image/webp;base64,${btoa('foto')}`,
    doble: '0',
    spreadBehavior: 'single',
    referencia: 'A A-1.jpg',
  })
  expect(pages![249]).toMatchObject({ id: 250, url: '' })
  expect((await edition.signPage(pages![249]!)).url).toContain('/scans/250.jpg')
  expect(asked('/feed').map((url) => url.split('limit=')[1])).toEqual(['100', '100&offset=100', '100&offset=200'])
  expect(asked('/feed')[0]).toContain('publicacion=El%20Trevandal&fecha=1950-03-01')
  expect(asked('/api/auth')).toHaveLength(1)
})

it('exchanges a refused token once', async () => {
  answers['/api/tokens-batch'] = () => new Response('', { status: 401 })
  const loading = openHemerotecaEdition('1950-03-01').load()
  await expect(loading).rejects.toThrow('No pudimos firmar las miniaturas de la hemeroteca')
  expect(asked('/api/tokens-batch')).toHaveLength(2)
})

it('asks for no signature when nobody waits for the pages, or when there are none', async () => {
  const left = openHemerotecaEdition('1950-03-01')
  const loading = left.load()
  left.close()
  expect(await loading).toBeNull()

  answers['/feed'] = () => Response.json({ total: 0, results: [] })
  expect(await openHemerotecaEdition('1950-12-25').load()).toEqual([])
  expect(asked('/api/')).toEqual([])
})
