import { useMemo } from 'react'
import { mixSections } from '@/domain/use-cases/portada'
import {
  COLLECTIONS_KESTRAMO_ESPECIALES_ID,
  COLLECTIONS_KESTRAMO_EVERGREEN_ID,
  COLLECTIONS_KESTRAMO_ID,
  COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID,
  COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID,
} from '@/shared/config/collections'
import { toCarouselItem } from '@/shared/utils/mappers/toCarouselItem'
import { useCollectionContentList } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

interface KestramoOptions {
  /** The opening and both carousels. */
  enableCarousel?: boolean
  /** Both lists. */
  enableListNotas?: boolean
}

/** One collection, and those of its notes that its block shows. */
function useBlock(collectionId: string, isShown: boolean) {
  const list = useCollectionContentList(collectionId)
  const delivered = list.data?.notas
  // A carousel that gets another list object goes back to its first note.
  const notas = useMemo(() => mixSections(isShown ? [delivered] : []), [delivered, isShown])
  return { list, notas }
}

/** The premium section's front, block by block. */
export function useKestramoData({ enableCarousel = false, enableListNotas = false }: KestramoOptions = {}) {
  const principal = useBlock(COLLECTIONS_KESTRAMO_ID, enableCarousel)
  const especiales = useBlock(COLLECTIONS_KESTRAMO_ESPECIALES_ID, enableCarousel)
  const proximosEventos = useBlock(COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID, enableListNotas)
  const evergreen = useBlock(COLLECTIONS_KESTRAMO_EVERGREEN_ID, enableCarousel)
  const siTeLoPerdiste = useBlock(COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID, enableListNotas)
  const { loading, error, refresh } = useListsStatus(
    [principal, especiales, proximosEventos, evergreen, siTeLoPerdiste].map(({ list }) => list),
    { isNeverEmpty: true },
  )
  const carouselPrincipal = useMemo(() => principal.notas.map(toCarouselItem), [principal.notas])

  return {
    carouselPrincipal,
    caruselNotas: especiales.notas,
    listNotas: proximosEventos.notas,
    caruselNotas2: evergreen.notas,
    listNotas2: siTeLoPerdiste.notas,
    loading,
    error,
    refreshCollections: refresh,
    hasCachedData: carouselPrincipal.length > 0,
  }
}

export default useKestramoData
