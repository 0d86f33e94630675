import { parseImpreso, parseImpresoToPageData, restoreImpreso } from './parseImpreso'

const service = [
  { id: '9003', numpagina: '3', url: '/pages/3.jpg', urlt: '/thumbs/3.jpg', doble: 1, referencia: ' g1 ' },
  null,
  { id: 9002, numpagina: 2, url: '/pages/2.jpg', doble: '1', referencia: 12, fechaedicion: '20260305' },
  { id: 9001, numpagina: 1, url: '/pages/1.jpg', doble: '0', referencia: 'A1' },
]

it('puts the pages in reading order and joins the double ones, except in supplements', () => {
  const pages = parseImpresoToPageData(parseImpreso(service).paginacion)
  expect(pages.map(({ id, urlt, spreadBehavior }) => [id, urlt, spreadBehavior])).toEqual([
    [9001, '/pages/1.jpg', 'single'],
    [9002, '/pages/2.jpg', 'combine'],
    [9003, '/thumbs/3.jpg', 'single'],
  ])
})

it('reads back what the device kept', () => {
  const edition = parseImpreso(service)
  expect(restoreImpreso(JSON.parse(JSON.stringify(edition)))).toEqual(edition)
})
