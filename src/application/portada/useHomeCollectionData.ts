import { useIsRestoring } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useCartonStoriesStore } from './cartonStoriesStore'
import { useMinutoxMinutoStore } from './minutoxminutoStore'
import type { ContentListSource, NotaSummary } from '@/domain/entities/nota'
import { authorsOf, cutPortada, mixSections, pickForSearch } from '@/domain/use-cases/portada'
import { COLLECTIONS_KESTRAMO_ID, COLLECTIONS_OPINION_ID } from '@/shared/config/collections'
import { errorText } from '@/shared/utils/errorText'
import { useKeptFresh } from '../common/useKeptFresh'
import { useContentListQueries } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

interface HomeCollectionOptions {
  /** Either one deals out the notes of the front page. */
  enableCarousel?: boolean
  enableListNotas?: boolean
  /** Screens pass these; opinion is always there. */
  enableVoices?: boolean
  enableAuthors?: boolean
}

const NONE: NotaSummary[] = []

/** Everything that the front page shows, from the stored copies first. */
export function useHomeCollectionData(id: string, { enableCarousel, enableListNotas }: HomeCollectionOptions = {}) {
  const isDealt = Boolean(enableCarousel || enableListNotas)
  const sources = useMemo(() => sourcesOf(id), [id])
  const lists = useContentListQueries(sources)
  const [home, kestramo, opinion, deportes, espectaculos, tendencias] = lists.map(({ data }) => data?.notas)
  const isRestoring = useIsRestoring()
  const { error: missing } = useListsStatus(lists.slice(0, 1))
  // Without a connection stored notes are no failure: nobody has asked for others.
  const mainError = home ? (lists[0]?.error ? errorText(lists[0].error) : null) : missing
  const { error } = useListsStatus(lists.slice(0, 3))
  const { loading, refresh } = useListsStatus(lists)

  const carouselCarton = useCartonStoriesStore((state) => state.carouselItems)
  const isLoadingCarton = useCartonStoriesStore((state) => state.loading)
  const cartonError = useCartonStoriesStore((state) => state.error)
  const minuto = useMinutoxMinutoStore((state) => state.data)

  useKeptFresh(readFeeds)

  // The carousels return to their first note when they are handed another list.
  const dealt = useMemo(() => cutPortada((isDealt && home) || NONE), [home, isDealt])
  const caruselNotas2 = useMemo(
    () => mixSections([deportes, espectaculos, tendencias]),
    [deportes, espectaculos, tendencias],
  )
  const authors = useMemo(() => authorsOf(opinion ?? NONE), [opinion])
  const buscadorNotas = useMemo(
    () =>
      isDealt && home && deportes && espectaculos && tendencias
        ? pickForSearch(home, [deportes, tendencias, espectaculos])
        : NONE,
    [isDealt, home, deportes, espectaculos, tendencias],
  )
  const allDataLoaded = !isRestoring && !loading && (!isLoadingCarton || carouselCarton.length > 0)
  const hasCachedData = dealt.carouselPrincipal.length > 0

  return {
    ...dealt,
    caruselNotas2,
    caruselKestramo: kestramo ?? NONE,
    voices: opinion ?? NONE,
    authors,
    carouselCarton,
    buscadorNotas,
    minutoXMinutoNotas: minuto ?? NONE,
    /** Why the front page's own notes could not be read; stored ones may be there all the same. */
    mainError,
    /** Nothing is on its way for the first time. */
    allDataLoaded,
    loading: !allDataLoaded,
    hasCachedData,
    isRevalidating: !allDataLoaded && hasCachedData,
    /** What has neither arrived nor failed. */
    loadingStatus: {
      home: isAwaited(lists[0]),
      kestramo: isAwaited(lists[1]),
      voices: isAwaited(lists[2]),
      sections: lists.slice(3).some(isAwaited),
      carton: isLoadingCarton && !carouselCarton.length,
    },
    dataStatus: {
      hasHome: hasCachedData,
      hasKestramo: Boolean(kestramo?.length),
      hasCartones: carouselCarton.length > 0,
      hasVoices: Boolean(opinion?.length),
      hasAuthors: authors.length > 0,
      hasSections: caruselNotas2.length > 0,
    },
    error: error ?? cartonError,

    /** Reads everything again. Never rejects, and does not wait for a connection. */
    async refreshCollections() {
      await Promise.all([refresh(), useCartonStoriesStore.getState().fetchCartonStories('ruredezevuv', 10, 0, true)])
      void useMinutoxMinutoStore.getState().fetchMinutoxMinuto(true)
    },
  }
}

export type HomeCollectionData = ReturnType<typeof useHomeCollectionData>

const isAwaited = (list?: { data?: unknown; error: unknown }) => !list?.data && !list?.error

/** Those that are fresh are left alone. */
function readFeeds() {
  void useCartonStoriesStore.getState().fetchCartonStories()
  void useMinutoxMinutoStore.getState().fetchMinutoxMinuto()
}

const sourcesOf = (id: string): ContentListSource[] => [
  { kind: 'collection', id },
  { kind: 'collection', id: COLLECTIONS_KESTRAMO_ID },
  { kind: 'collection', id: COLLECTIONS_OPINION_ID },
  { kind: 'section', slug: 'deportes' },
  { kind: 'section', slug: 'espectaculos' },
  { kind: 'section', slug: 'tendencias' },
]
