import { COLLECTIONS_FOTOGALERIAS } from '@/shared/config/collections'
import { useCollectionContentList } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

/** The photo galleries, as the newsroom ordered them. */
export function useFotogalerias({ autoFetch = true } = {}) {
  const list = useCollectionContentList(COLLECTIONS_FOTOGALERIAS, { enabled: autoFetch })
  const { loading, error, refresh } = useListsStatus([list])
  return {
    fotogalerias: list.data?.notas.filter(({ thumbnailUrl, section }) => thumbnailUrl && section) ?? [],
    // Unless told to, it only loads once somebody asks.
    loading: loading && (autoFetch || list.isLoading),
    error,
    refreshFotogalerias: refresh,
    /** Asks when nothing has arrived yet; with `force` in any case. */
    fetchFotogalerias: async (force = false) => {
      if (force || !list.data) await refresh()
    },
  }
}
