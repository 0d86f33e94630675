import type { InfoAutor, NotaSummary } from '@/domain/entities/nota'
import { toCarouselItem } from '@/shared/utils/mappers/toCarouselItem'

/** An author with the opinion piece that they are shown for. */
export type AutorDePortada = InfoAutor & { notaId: string }

/** How many notes each block below the opening takes. */
const BLOCK = 5

/** A note without a picture or a section would leave a hole in a card. */
const hasVisualMedia = (nota: NotaSummary) => Boolean((nota.thumbnailUrl || nota.portadaVideoUrl) && nota.section)

/** Deals the notes that the newsroom chose to the opening, the carousel "Principales" and the list. */
export function cutPortada(notas: NotaSummary[]) {
  const usable = notas.filter(hasVisualMedia)
  const hasList = usable.length > 2 * BLOCK
  const opening = hasList ? usable.length - 2 * BLOCK : BLOCK
  const main = opening + BLOCK
  return {
    carouselPrincipal: usable.slice(0, opening).map(toCarouselItem),
    caruselNotas: usable.slice(opening, main),
    listNotas: usable.slice(main),
  }
}

/** The first notes of several sections, one section after the other. */
export const mixSections = (sections: (NotaSummary[] | undefined)[], each = BLOCK) =>
  sections.flatMap((notas) => notas?.filter(hasVisualMedia).slice(0, each) ?? [])

/** A little of everything for the reader who has not searched yet: every fifth note of the front page comes first. */
export function pickForSearch(portada: NotaSummary[], sections: NotaSummary[][]) {
  const usable = portada.filter(hasVisualMedia)
  const highlights = [0, BLOCK, 2 * BLOCK].flatMap((position) => usable[position] ?? [])
  return [...highlights, ...mixSections(sections, 2)]
}

/** Who signs the opinion pieces. */
export const authorsOf = (voices: NotaSummary[]): AutorDePortada[] =>
  voices.flatMap(({ id, infoAutor: [autor] }) => (autor ? { ...autor, notaId: id } : []))
