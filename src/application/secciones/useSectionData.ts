import { useMemo } from 'react'
import type { CarouselItem } from '@/domain/entities/carouselItem'
import type { NotaSummary } from '@/domain/entities/nota'
import { toCarouselItem } from '@/shared/utils/mappers/toCarouselItem'
import { useSectionContentList } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

const NO_NOTAS: NotaSummary[] = []

/** What a section's front shows, block by block. */
export interface SectionBlocks {
  carouselPrincipal: CarouselItem[]
  caruselNotas: NotaSummary[]
  listNotas: NotaSummary[]
  caruselNotas2: NotaSummary[]
}

const hasPicture = ({ thumbnailUrl, portadaVideoUrl, section }: NotaSummary) =>
  Boolean((thumbnailUrl || portadaVideoUrl) && section)

/** A section's opening shows large pictures only. */
const toSlide = (nota: NotaSummary): CarouselItem => ({ ...toCarouselItem(nota), image: { uri: nota.fullSizeUrl } })

/** Deals notes out to the blocks of a section's front, in their order. */
export const cutIntoBlocks = (notas: NotaSummary[]): SectionBlocks => ({
  carouselPrincipal: notas.slice(0, 5).map(toSlide),
  caruselNotas: notas.slice(5, 10),
  listNotas: notas.slice(10, 15),
  caruselNotas2: notas.slice(15),
})

/** The latest notes of a section. Without a connection the stored ones stay, with an error that says so. */
export function useSectionData(slug: string, { enableCarousel = false, enableListNotas = false } = {}) {
  const list = useSectionContentList(slug)
  const { loading, error, refresh } = useListsStatus([list])

  const rawNotas = list.data?.notas ?? NO_NOTAS
  const isDealt = enableCarousel || enableListNotas
  // The carousels return to their first note when they are handed another list.
  const blocks = useMemo(() => cutIntoBlocks(isDealt ? rawNotas.filter(hasPicture) : NO_NOTAS), [rawNotas, isDealt])

  return {
    ...blocks,
    rawNotas,
    loading,
    error,
    refreshSection: refresh,
    hasCachedData: blocks.carouselPrincipal.length > 0,
  }
}
