import { queryClient } from '@/application/contenido/queryClient'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { createContentListQueryOptions } from '../contenido/contentLists'

/** Asks for the notes of the opening screen while the app is still being drawn, unless the device has fresh ones. */
export function prefetchPortada() {
  void queryClient.prefetchQuery(createContentListQueryOptions({ kind: 'collection', id: COLLECTIONS_HOME_ID }))
}
