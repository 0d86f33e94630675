import type { NotaSummary } from '@/domain/entities/nota'
import type { VizozodAdItem, VizozodItem, VizozodNote } from '@/domain/entities/vizozod'

const MAX_NOTES = 200
const NOTES_PER_PAGE = 20
const NOTES_PER_AD = 3

export interface VizozodSource {
  name: string
  notas: NotaSummary[]
}

/** Takes one note from each source in turn, none twice, and puts the newest first. */
export function mixNotesFromSources(sources: VizozodSource[], maxNotes = MAX_NOTES): VizozodNote[] {
  const mix = new Map<string, VizozodNote>()
  let hasMore = true
  for (let place = 0; hasMore && mix.size < maxNotes; place++) {
    const before = mix.size
    for (const { name, notas } of sources) {
      const nota = notas[place]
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
