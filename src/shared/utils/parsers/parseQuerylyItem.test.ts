import { normalizeLinkToPathname, parseQuerylyItem, toSearchScreenResult } from './parseQuerylyItem'

const SITE = 'https://www.trevandal.test'
const link = `${SITE}/nacion/tren/`

it('reads a result', () => {
  const item = {
    title: ' Tren ',
    link: ` ${link} `,
    promo_image: '/tren.jpg',
    creator: ' ',
    author: 'Elena',
    pubdate: 5,
  }
  expect(parseQuerylyItem(item)).toEqual({
    title: 'Tren',
    url: link,
    image: `${SITE}/tren.jpg`,
    author: 'Elena',
    pubdate: '5',
  })
})

it.each([{ title: 'Tren' }, { link }, { title: ' ', link }, { title: 7, link }])('refuses %j', (item) => {
  expect(parseQuerylyItem(item)).toBeNull()
  expect(toSearchScreenResult(item)).toBeNull()
})

it('differs from the search screen in pictures and dates', () => {
  const item = { title: 'Tren', link, imageresizer: '/tren.jpg | 300x200', pubdate: '', pubDate: '2026-03-03' }
  expect(parseQuerylyItem(item)).toMatchObject({ image: `${SITE}/tren.jpg`, pubdate: '' })
  expect(toSearchScreenResult(item)).toMatchObject({ image: `${SITE}/tren.jpg | 300x200`, pubdate: '2026-03-03' })

  expect(parseQuerylyItem({ title: 'Tren', link })?.image).toBe('')
  expect(toSearchScreenResult({ title: 'Tren', link })?.image).toMatch(/^data:image/)
})

it.each([
  [' /nacion/tren/?a=1 ', '/nacion/tren/?a=1'],
  [`${link}?a=1`, '/nacion/tren/'],
  ['tren', ''],
  [undefined, ''],
])('finds the path of %s', (address, path) => {
  expect(normalizeLinkToPathname(address)).toBe(path)
})
