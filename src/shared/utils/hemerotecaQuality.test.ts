import { assertHemerotecaFullQualityPage } from './hemerotecaQuality'

const page = {
  section: 'A',
  title: '',
  name: '001',
  pageNumber: 1,
  imagePath: '/scans/1950/a-001.jpg',
  imageMiniPath: '/minis/1950/a-001.jpg',
}

it.each([
  ['https://archivo.test/scans/a.jpg?sig=abc&w=auto&q', null],
  ['https://archivo.test/scans/miniatura.jpg', null],
  ['', /missing/],
  ['https://archivo.test/Thumbs/a.jpg', /thumbnail source/],
  ['https://archivo.test/x%2Fminiaturas%2Fa.jpg', /thumbnail source/],
  ['https://archivo.test/scans/a.jpg?W=12.5', /resize/],
  ['https://archivo.test/scans/a.jpg?sig=1&width=auto', /resize/],
])('judges %s', (address, refusal) => {
  const judge = () => assertHemerotecaFullQualityPage(page, address)
  if (refusal) expect(judge).toThrow(refusal)
  else expect(judge).not.toThrow()
})

it('refuses a page whose scan is its thumbnail', () => {
  const same = { ...page, imagePath: page.imageMiniPath }
  expect(() => assertHemerotecaFullQualityPage(same, 'https://archivo.test/a.jpg')).toThrow(
    'Hemeroteca page A 001 cannot reuse imagemini path as imagepath',
  )
})
