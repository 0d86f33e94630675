import { parseHemerotecaFeedResponse, parseSignedUrl, parseSignedUrls } from './parseHemeroteca'

const row = (section: string, name: string, more = {}) => ({
  section,
  name,
  imagepath: ` \\scans\\${name} `,
  imagemini: `minis/${name}`,
  ...more,
})

it('reads what can be shown, in the order of the archive', () => {
  const results = [
    row('OPINION', 'C-011.jpg'),
    row('Opinión', 'portada'),
    row('Opinión', 'sin-miniatura', { imagemini: ' ' }),
    null,
    row('Deportes', 'pag12'),
  ]
  const feed = parseHemerotecaFeedResponse({ total: '250', results })
  expect(feed).toMatchObject({ total: 250, limit: 100, offset: 0 })
  expect(feed.results.map(({ name, pageNumber }) => [name, pageNumber])).toEqual([
    ['pag12', 12],
    ['portada', 2],
    ['C-011.jpg', 11],
  ])
  expect(feed.results[2]).toMatchObject({ imagePath: '/scans/C-011.jpg', imageMiniPath: '/minis/C-011.jpg' })
  expect(feed.diagnostics).toMatchObject({
    rawResultsCount: 5,
    skippedMissingImageCount: 2,
    missingImageSamples: [{ index: 2, name: 'sin-miniatura', hasImageMini: false, hasImagePath: true }, { index: 3 }],
  })
  expect(parseHemerotecaFeedResponse('<html>')).toMatchObject({ total: 0, limit: 100, offset: 0, results: [] })
})

it('derives the id of a page from what is printed', () => {
  const results = Array(5).fill(row('A', 'A-012.jpg', { publicationdate: '1950-03-01' }))
  expect(parseHemerotecaFeedResponse({ results }).results[4]!.id).toBe(195003014)
  expect(parseHemerotecaFeedResponse({ results: [row('', 'portada')] }).results[0]!.id).toBe(1)
})

it.each([
  ['a list', { tokens: [{ File: '\\minis\\a.jpg', Url: 'https://a' }, { file: '/minis/b.jpg' }, null] }],
  ['a record', { urls: {}, data: { 'minis/a.jpg': ' https://a ' } }],
  ['the reply itself', { 'minis/a.jpg': 'https://a' }],
])('finds the signed addresses in %s', (_, reply) => {
  expect([...parseSignedUrls(reply)]).toEqual([['/minis/a.jpg', 'https://a']])
})

it.each([
  [{ Url: 'https://a' }],
  [{ result: { url: ' https://a ' } }],
  [{ tokens: [{ File: '/scans/a.jpg', Url: 'https://a' }] }],
])('finds the one signed address in %j', (reply) => {
  expect(parseSignedUrl(reply, '/scans/a.jpg')).toBe('https://a')
  expect(parseSignedUrl({ error: 'no' }, '/scans/a.jpg')).toBe('')
})
