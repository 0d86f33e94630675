import type { NotaSummary } from '@/domain/entities/nota'
import { makeNota } from '../../../test/makeNota'
import { authorsOf, cutPortada, pickForSearch } from './portada'

const notas = (count: number, prefix = '') =>
  Array.from({ length: count }, (_, i) => makeNota({ id: `${prefix}${i + 1}` }))
const idsOf = (list: { id: string }[]) => list.map(({ id }) => id).join(' ')

it.each([
  [4, '1 2 3 4', '', ''],
  [9, '1 2 3 4 5', '6 7 8 9', ''],
  [10, '1 2 3 4 5', '6 7 8 9 10', ''],
  [11, '1', '2 3 4 5 6', '7 8 9 10 11'],
  [18, '1 2 3 4 5 6 7 8', '9 10 11 12 13', '14 15 16 17 18'],
])('deals %s notes', (count, opening, main, list) => {
  const unusable = [makeNota({ id: 'sin-foto', thumbnailUrl: '' }), makeNota({ id: 'sin-seccion', section: undefined })]
  const dealt = cutPortada([...unusable, ...notas(count)])
  expect(idsOf(dealt.carouselPrincipal)).toBe(opening)
  expect(idsOf(dealt.caruselNotas)).toBe(main)
  expect(idsOf(dealt.listNotas)).toBe(list)
})

it('takes a note that only has a cover video', () => {
  const video = makeNota({ thumbnailUrl: '', fullSizeUrl: '', portadaVideoUrl: 'https://www.trevandal.test/v.mp4' })
  expect(cutPortada([video]).carouselPrincipal).toMatchObject([{ image: { uri: '' } }])
})

it('picks for the search screen from all over the newspaper', () => {
  const sections = ['deportes', 'tendencias', 'espectaculos'].map((name) => notas(3, name))
  expect(idsOf(pickForSearch(notas(7), sections))).toBe(
    '1 6 deportes1 deportes2 tendencias1 tendencias2 espectaculos1 espectaculos2',
  )
})

it('skips opinion pieces without an author', () => {
  const voices: NotaSummary[] = [makeNota({ id: 'A' }), makeNota({ id: 'B', infoAutor: [] }), makeNota({ id: 'C' })]
  expect(authorsOf(voices).map(({ notaId }) => notaId)).toEqual(['A', 'C'])
})
