import {
  assertHemerotecaFullQualityPage,
  getHemerotecaFullQualityDiagnostics,
  mapSignedHemerotecaPagesToPageData,
} from './hemerotecaQuality'

const page = {
  id: 42,
  publicationDate: '1950-03-01',
  publication: 'El Trevandal',
  section: 'A',
  title: '',
  name: '001',
  pageNumber: 1,
  imagePath: '/scans/1950/a-001.jpg',
  imageMiniPath: '/minis/1950/a-001.jpg',
  signedImageUrl: 'https://archivo.test/scans/a.jpg?sig=1',
  signedImageMiniUrl: '',
}

it.each([
  ['https://archivo.test/scans/a.jpg?sig=abc&w=auto&q', null],
  ['https://archivo.test/scans/miniatura.jpg', null],
  ['', /missing/],
  ['https://archivo.test/Thumbs/a.jpg', /thumbnail source/],
  ['https://archivo.test/x%2Fminiaturas%2Fa.jpg', /thumbnail source/],
  ['https://archivo.test/scans/a.jpg?W=12.5', /resize/],
  ['https://archivo.test/scans/a.jpg?sig=1&width=auto', /resize/],
])('judges %s', (signedImageUrl, refusal) => {
  const judge = () => assertHemerotecaFullQualityPage({ ...page, signedImageUrl })
  if (refusal) expect(judge).toThrow(refusal)
  else expect(judge).not.toThrow()
})

it('refuses all pages when the scan of one is its thumbnail', () => {
  const same = { ...page, section: '', name: '', imagePath: page.imageMiniPath }
  expect(() => mapSignedHemerotecaPagesToPageData([page, same])).toThrow(
    'Hemeroteca page 42 cannot reuse imagemini path as imagepath',
  )
})

it.each([
  ['/scans/p1_wm.jpg', ['watermark_marker_in_full_filename']],
  ['/previews/p1-th.jpg', ['preview_directory_in_full_path', 'thumbnail_marker_in_full_filename']],
  ['/scans/path.jpg', []],
])('only warns of %s', (imagePath, warnings) => {
  expect(getHemerotecaFullQualityDiagnostics({ ...page, imagePath })).toMatchObject({ issues: [], warnings })
})
