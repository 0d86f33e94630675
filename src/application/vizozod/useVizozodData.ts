import { useState } from 'react'
import type { ContentListSource } from '@/domain/entities/nota'
import { mixNotesFromSources } from '@/domain/use-cases/vizozod'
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

const collection = (id: string, name: string) => ({ name, source: { kind: 'collection', id } as ContentListSource })
const section = (slug: string, name: string) => ({ name, source: { kind: 'section', slug } as ContentListSource })

/** What the feed is mixed from. A note that several lists hold keeps the name of the one that offers it first. */
const SOURCES = [
  collection(COLLECTIONS_HOME_ID, 'Principal'),
  collection(COLLECTIONS_DEPORTES_ID, 'Deportes'),
  collection(COLLECTIONS_ESPECTACULOS_ID, 'Espectáculos'),
  collection(COLLECTIONS_OPINION_ID, 'Opinión'),
  collection(COLLECTIONS_KESTRAMO_ID, 'Kestramo'),
  collection(COLLECTIONS_KESTRAMO_ESPECIALES_ID, 'Kestramo - Especiales'),
  collection(COLLECTIONS_KESTRAMO_PROXIMOS_EVENTOS_ID, 'Kestramo - Próximos Eventos'),
  collection(COLLECTIONS_KESTRAMO_EVERGREEN_ID, 'Kestramo - Evergreen'),
  collection(COLLECTIONS_KESTRAMO_SITELOPERDISTE_ID, 'Kestramo - Si te lo perdiste'),
  collection(COLLECTIONS_FOTOGALERIAS, 'Fotogalerías'),
  section('deportes', 'Deportes'),
  section('espectaculos', 'Espectáculos'),
  section('tendencias', 'Tendencias'),
  section('mundo', 'Mundo'),
  section('estados', 'Estados'),
]
const LISTS = SOURCES.map(({ source }) => source)

const NO_NOTAS: never[] = []

/** The feed's notes, mixed from the lists that have arrived. */
export function useVizozodData() {
  const queries = useContentListQueries(LISTS)
  const { loading, error, refresh } = useListsStatus(queries, { isNeverEmpty: true })

  // A list that came back unchanged keeps its object, and then the mix stays the same too.
  const arrived = queries.map(({ data }) => data?.notas ?? NO_NOTAS)
  const [mixed, setMixed] = useState(() => mix(arrived))
  if (arrived.some((notas, i) => notas !== mixed.from[i])) setMixed(mix(arrived))

  return { processedNotes: mixed.notes, loading, error, refreshAllData: refresh }
}

const mix = (from: Parameters<typeof mixNotesFromSources>[0][number]['notas'][]) => ({
  from,
  notes: mixNotesFromSources(from.map((notas, i) => ({ name: SOURCES[i]!.name, notas }))),
})
