import { makeNota } from '../../../test/makeNota'
import type { NotaSummary } from '@/domain/entities/nota'
import { buildFeed, hasMorePages, mixNotesFromSources } from './vizozod'

const notas = (ids: string) => ids.split(' ').map((id) => makeNota({ id, displayDate: '' }))
const many = (prefix: string, count: number) =>
  Array.from({ length: count }, (_, i) => makeNota({ id: `${prefix}${i}`, displayDate: '' }))

const mixOf = (...lists: NotaSummary[][]) =>
  mixNotesFromSources({
    collectionIds: lists.map((_, i) => `${i}`),
    sectionIds: [],
    collectionNames: Object.fromEntries(lists.map((_, i) => [i, `Lista ${i + 1}`])),
    collectionsData: Object.fromEntries(lists.map((list, i) => [i, { notas: list }])),
    sectionsData: {},
  })
const ids = (items: { id: string }[]) => items.map(({ id }) => id).join(' ')

it('takes one note from each list in turn, under the name of the list that offers it first', () => {
  const mix = mixOf(notas('A B C'), notas('D C'))
  expect(ids(mix)).toBe('A D B C')
  expect(mix.at(-1)?.collectionName).toBe('Lista 2')
})

it('puts the newest first and leaves undated notes in their order', () => {
  const dated = [
    makeNota({ id: 'AYER', displayDate: '2026-06-10T18:00:00Z' }),
    makeNota({ id: 'HOY', displayDate: '2026-06-11T09:00:00-06:00' }),
  ]
  expect(ids(mixOf(notas('X Y'), dated))).toBe('HOY AYER X Y')
})

it('leaves out what would make an empty page, and ends when a whole round is of no use', () => {
  const bare = [makeNota({ id: 'SIN-FOTO', thumbnailUrl: '' }), makeNota({ id: 'SIN-TITULO', headline: '' })]
  expect(ids(mixOf([...bare, ...notas('TARDE')], notas('A B')))).toBe('A B TARDE')
  expect(ids(mixOf([...bare, ...notas('TARDE')], notas('A')))).toBe('A')
})

it('completes the round in which it has enough', () => {
  const lists = Array.from({ length: 15 }, (_, i) => many(`${i}-`, 20))
  expect(mixOf(...lists)).toHaveLength(210)
})

it('puts an ad after every third note of a page and counts them through all pages', () => {
  const mix = mixOf(many('N', 47))
  const feed = buildFeed(mix, 2)
  const ads = feed.filter((item) => 'type' in item)
  expect(ads.map(({ id }) => Number(id.split('-').at(-1)))).toEqual([0, 1, 2, 3, 4, 5, 7, 8, 9, 10, 11, 12])
  expect(ads.map(({ position }) => position).join('')).toBe('121212212121')
  expect(feed.indexOf(ads[0]!)).toBe(3)
  expect([1, 2, 3].map((pages) => hasMorePages(mix, pages))).toEqual([true, true, false])
})
