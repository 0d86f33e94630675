import { useState } from 'react'
import type { ContentListSource, NotaSummary } from '@/domain/entities/nota'
import {
  mixNotesFromSources,
  remixExistingData,
  type VizozodLists,
  type VizozodSources,
} from '@/domain/use-cases/vizozod'
import {
  COLLECTIONS_DEPORTES_ID,
  COLLECTIONS_ESPECTACULOS_ID,
  COLLECTIONS_FOTOGALERIAS,
  COLLECTIONS_HOME_ID,
  COLLECTIONS_KESTRAMO_ESPECIALES_ID,
  COLLECTIONS_KESTRAMO_EVERGREEN_ID,
  COLLECTIONS_KESTRAMO_ID,
  COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID,
  COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID,
  COLLECTIONS_OPINION_ID,
} from '@/shared/config/collections'
import { useContentListQueries } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

/** What the feed is mixed from. A note that several lists hold keeps the name of the one that offers it first. */
export const VIZOZOD_SOURCES: VizozodSources = {
  collectionIds: [
    COLLECTIONS_HOME_ID,
    COLLECTIONS_DEPORTES_ID,
    COLLECTIONS_ESPECTACULOS_ID,
    COLLECTIONS_OPINION_ID,
    COLLECTIONS_KESTRAMO_ID,
    COLLECTIONS_KESTRAMO_ESPECIALES_ID,
    COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID,
    COLLECTIONS_KESTRAMO_EVERGREEN_ID,
    COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID,
    COLLECTIONS_FOTOGALERIAS,
  ],
  sectionIds: ['deportes', 'espectaculos', 'tendencias', 'mundo', 'estados'],
  collectionNames: {
    [COLLECTIONS_HOME_ID]: 'Principal',
    [COLLECTIONS_DEPORTES_ID]: 'Deportes',
    [COLLECTIONS_ESPECTACULOS_ID]: 'Espectáculos',
    [COLLECTIONS_OPINION_ID]: 'Opinión',
    [COLLECTIONS_KESTRAMO_ID]: 'Kestramo',
    [COLLECTIONS_KESTRAMO_ESPECIALES_ID]: 'Kestramo - Especiales',
    [COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID]: 'Kestramo - Próximos Eventos',
    [COLLECTIONS_KESTRAMO_EVERGREEN_ID]: 'Kestramo - Evergreen',
    [COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID]: 'Kestramo - Si te lo perdiste',
    [COLLECTIONS_FOTOGALERIAS]: 'Fotogalerías',
    deportes: 'Deportes',
    espectaculos: 'Espectáculos',
    tendencias: 'Tendencias',
    mundo: 'Mundo',
    estados: 'Estados',
  },
}

/** The feed's notes, mixed from the lists that have arrived. The sources are those of the first render. */
export function useVizozodData(given: VizozodSources) {
  const [sources] = useState(given)
  const [lists] = useState(() => listsOf(sources))
  const queries = useContentListQueries(lists)
  const { loading: isLoading, error, refresh } = useListsStatus(queries, { isNeverEmpty: true })

  // A list that came back unchanged keeps its object, and then the mix stays the same too.
  const arrived = queries.map(({ data }) => data?.notas)
  const [mixed, setMixed] = useState(() => mix(sources, arrived))
  if (arrived.some((notas, i) => notas !== mixed.from[i])) setMixed(mix(sources, arrived))

  const { notes: processedNotes, rawCollectionsData, rawSectionsData } = mixed
  const { collectionIds, sectionIds, collectionNames } = sources
  return {
    processedNotes,
    rawCollectionsData,
    rawSectionsData,
    isLoading,
    initialFetchDone: !isLoading,
    error,
    refreshAllData: refresh,
    remixData: () =>
      isLoading
        ? []
        : remixExistingData(rawCollectionsData, rawSectionsData, collectionIds, sectionIds, collectionNames),
  }
}

const listsOf = ({ collectionIds, sectionIds }: VizozodSources): ContentListSource[] => [
  ...collectionIds.map((id) => ({ kind: 'collection' as const, id })),
  ...sectionIds.map((slug) => ({ kind: 'section' as const, slug })),
]

function mix(sources: VizozodSources, from: (NotaSummary[] | undefined)[]) {
  const { collectionIds, sectionIds } = sources
  const pick = (keys: string[], start: number): VizozodLists =>
    Object.fromEntries(
      keys.flatMap((key, i) => {
        const notas = from[start + i]
        return notas ? [[key, { notas }]] : []
      }),
    )
  const rawCollectionsData = pick(collectionIds, 0)
  const rawSectionsData = pick(sectionIds, collectionIds.length)
  const notes = mixNotesFromSources({
    ...sources,
    collectionsData: rawCollectionsData,
    sectionsData: rawSectionsData,
  })
  return { from, notes, rawCollectionsData, rawSectionsData }
}
