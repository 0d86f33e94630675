import type { NotaSummary } from '@/domain/entities/nota'
import type { VizozodAdItem, VizozodItem, VizozodNote } from '@/domain/entities/vizozod'

const NOTES_PER_PAGE = 20
const NOTES_PER_AD = 3

/** The lists that the feed is mixed from, in their order, and what each is called. */
export interface VizozodSources {
  collectionIds: string[]
  sectionIds: string[]
  /** By id or slug. */
  collectionNames: Partial<Record<string, string>>
}

/** What has arrived of them, by id or slug. */
export type VizozodLists = Partial<Record<string, { notas: NotaSummary[] }>>

interface VizozodMix extends VizozodSources {
  collectionsData: VizozodLists
  sectionsData: VizozodLists
  maxNotes?: number
  maxIterations?: number
}

/** Takes one note from each list in turn, none twice, and puts the newest first. */
export function mixNotesFromSources({
  collectionsData,
  sectionsData,
  collectionIds,
  sectionIds,
  collectionNames,
  maxNotes = 200,
  maxIterations = 1000,
}: VizozodMix): VizozodNote[] {
  const sources = [
    ...collectionIds.map((id) => ({ name: collectionNames[id] || 'Sin categoría', notas: collectionsData[id]?.notas })),
    ...sectionIds.map((slug) => ({
      name: collectionNames[slug] || slug.charAt(0).toUpperCase() + slug.slice(1),
      notas: sectionsData[slug]?.notas,
    })),
  ]
  const mix = new Map<string, VizozodNote>()
  let hasMore = true
  for (let place = 0; hasMore && place < maxIterations && mix.size < maxNotes; place++) {
    const before = mix.size
    for (const { name, notas } of sources) {
      const nota = notas?.[place]
      if (!nota?.id || !nota.headline || !nota.thumbnailUrl || mix.has(nota.id)) continue
      mix.set(nota.id, { ...nota, collectionName: name })
    }
    hasMore = mix.size > before
  }
  return [...mix.values()]
    .map((nota) => ({ nota, time: Date.parse(nota.displayDate) || 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ nota }) => nota)
}

const shuffle = <Entry>(list: Entry[]) =>
  list
    .map((entry) => ({ entry, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ entry }) => entry)

const shuffleNotes = (lists: VizozodLists): VizozodLists =>
  Object.fromEntries(Object.entries(lists).map(([key, list]) => [key, { notas: shuffle(list?.notas ?? []) }]))

/** Another mix of the same lists. */
export const remixExistingData = (
  collectionsData: VizozodLists,
  sectionsData: VizozodLists,
  collectionIds: string[],
  sectionIds: string[],
  collectionNames: VizozodSources['collectionNames'],
) =>
  mixNotesFromSources({
    collectionsData: shuffleNotes(collectionsData),
    sectionsData: shuffleNotes(sectionsData),
    collectionIds: shuffle(collectionIds),
    sectionIds: shuffle(sectionIds),
    collectionNames,
  })

/** The first pages of the feed: their notes, and an ad after every third note of a page. */
export const buildFeed = (mix: VizozodNote[], pages: number): VizozodItem[] =>
  mix.slice(0, pages * NOTES_PER_PAGE).flatMap((nota, place) => {
    const isBeforeAd = ((place % NOTES_PER_PAGE) + 1) % NOTES_PER_AD === 0
    return isBeforeAd ? [nota, makeAd(Math.floor(place / NOTES_PER_AD))] : [nota]
  })

const makeAd = (number: number): VizozodAdItem => ({
  id: `ad-explora-${number}`,
  type: 'ad',
  position: number % 2 === 0 ? 1 : 2,
})

export const hasMorePages = (mix: VizozodNote[], pages: number) => pages * NOTES_PER_PAGE < mix.length
