import { makeElemento } from '../../../../test/makeNota'
import { makeStory } from '../../../../test/makeStory'
import { sanitizeEntries } from '../staticPages'
import { parseAudioResponse } from './parseAudio'
import { parseCollection } from './parseCollection'
import { parseMenu } from './parseMenu'
import { parseNavBar } from './parseNavBar'
import { parseNotaA } from './parseNotaA'
import { parsePodcast, parsePodcastEpisodes } from './parsePodcast'
import { parseQuerylyItem, toSearchScreenResult } from './parseQuerylyItem'
import { parseSection } from './parseSection'
import { readStoredArticle, readStoredList, readStoredMenuItem, readStoredSlide } from './storedRecords'

jest.spyOn(console, 'error').mockImplementation()

const story = makeStory({
  promo_items: {
    basic: { caption: 'Pie', additional_properties: { fullSizeResizeUrl: '/a.jpg' } },
    embed: { content: '<iframe></iframe>' },
  },
  content_elements: [
    { type: 'text', content: 'Uno' },
    { type: 'image', caption: 'Dos', url: '/dos.jpg' },
    { type: 'list', items: [{ content: 'Tres' }] },
    { type: 'oembed_response', raw_oembed: { html: '<p>Cuatro</p>' } },
    { type: 'reference', referent: { type: 'story', id: 'CINCO' } },
    { type: 'custom_embed', subtype: 'tiempo', embed: { config: { title: 'Seis', description: 'x', timestamp: 6 } } },
  ],
})
const menu = {
  id: 'a',
  idhierarchy: 'm',
  secuencia: 1,
  display_name: 'A',
  url: '/a/',
  children: [{ name: 'B', url: '' }],
}
const page = { titulo: 'Preguntas', comentario: 'Frecuentes', cuerpo: '<p>Hola</p>' }
const item = { title: 'Tren', link: '/tren/', promo_image: '/tren.jpg', creator: 'Elena', pubdate: '2026-03-03' }
const audio = { idarticulo: 'A', urlaudio: '/a.mp3', title: 'A', section: 'Cultura', url: '/a/' }
const show = { _id: 'a', title: 'A', summary: '<p>A</p>', cover: 'https://a.test/', episodesCount: 3, categorie1: 'a' }
const episode = { _id: 'b', title: 'B', publishDate: '2026-03-03', cover: '', streamUrl: '/b.mp3', duration: 95 }
const [nota] = parseCollection([makeElemento({ urlaudio: '/a.mp3' })]).notas
const slide = { ...nota, image: { uri: '/a.jpg' }, title: 'A', subtitle: 'B' }
const stored = { source: { kind: 'section', slug: 'cultura' }, notas: [nota], fetchedAt: 5 }

/** What can stand in a field instead of what belongs there. */
const DAMAGES = [undefined, null, true, 7, -1e308, '', ' ', ['x', null], { x: 1 }, '{"x":', '\ud800&#x110000;', 'null']

/** The value with each of its places damaged in turn, in each of these ways. */
function* damaged<T>(value: T): Generator<T> {
  if (typeof value !== 'object' || value === null) return
  for (const [key, inner] of Object.entries(value)) {
    const withField = (field: unknown) =>
      (Array.isArray(value) ? Object.assign([...value], { [key]: field }) : { ...value, [key]: field }) as T
    for (const damage of DAMAGES) yield withField(damage)
    for (const field of damaged(inner)) yield withField(field)
  }
}

/** The fields of a sound record with what kind of value stands in each; entries of a list are all of one kind. */
function kindsIn(value: unknown, trail = '', kinds = new Map<string, Set<string>>()) {
  const kind = Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value
  kinds.set(trail, (kinds.get(trail) ?? new Set()).add(kind))
  if (typeof value === 'object' && value !== null) {
    for (const [key, inner] of Object.entries(value))
      kindsIn(inner, `${trail}.${Array.isArray(value) ? '' : key}`, kinds)
  }
  return kinds
}

const other = { _id: 'OTRA', headlines_basic: 'La otra nota' }
/** A damaged note takes no other with it. */
const withOther = (parse: typeof parseSection) => (raw: unknown) => {
  const { notas } = parse({ content_elements: [raw, other] })
  expect(notas.at(-1)).toMatchObject({ id: 'OTRA', headline: 'La otra nota' })
  return notas
}
const parent = { 'nav-noticias': 1 }

it.each<[string, unknown, (raw: unknown) => unknown]>([
  ['a collection', makeElemento({ urlaudio: '/a.mp3' }), withOther(parseCollection)],
  ['a section', makeElemento({ urlaudio: '/a.mp3' }), withOther(parseSection)],
  ['an article', story, parseNotaA],
  [
    'the strip',
    { _id: 'a', display_name: 'A', url: '/a/', parent },
    (raw) => parseNavBar({ data: { children: [raw] } }),
  ],
  ['a menu', menu, (raw) => Object.values(parseMenu([raw]))],
  ['a help page', page, (raw) => sanitizeEntries([raw])],
  ['a search result', item, (raw) => parseQuerylyItem(raw as object) ?? undefined],
  ['a result with its picture', item, (raw) => toSearchScreenResult(raw as object) ?? undefined],
  ['a sound', audio, (raw) => parseAudioResponse({ audios: [raw] })],
  ['a podcast', show, (raw) => parsePodcast([raw]).shows],
  ['an episode', episode, (raw) => parsePodcastEpisodes([raw], 'La Mesa').episodes],
  ['a stored list', stored, (raw) => readStoredList(raw) ?? undefined],
  ['a stored article', parseNotaA(story), (raw) => readStoredArticle(raw) ?? undefined],
  ['a stored slide', slide, (raw) => readStoredSlide(raw) ?? undefined],
  ['a stored entry', { id: 'a', label: 'A', url: '/a/', children: [] }, (raw) => readStoredMenuItem(raw) ?? undefined],
])('reads %s with any field damaged as a sound record, or drops it', (_name, sound, parse) => {
  const known = kindsIn(parse(sound))
  let cases = 0
  for (const raw of damaged(sound)) {
    const result = parse(raw)
    cases++
    if (result === undefined) continue
    for (const [trail, kinds] of kindsIn(result)) {
      const unknown = [...kinds].filter((kind) => !known.get(trail)?.has(kind) && kind !== 'undefined')
      if (unknown.length) throw new Error(`${trail} is a ${unknown} after ${JSON.stringify(raw)}`)
    }
  }
  expect(cases).toBeGreaterThan(20)
})
