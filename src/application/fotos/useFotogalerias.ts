import { COLLECTIONS_FOTOGALERIAS } from '@/shared/config/collections'
import { useCollectionContentList } from '../contenido/contentLists'
import { useListsStatus } from '../contenido/useListsStatus'

/** The photo galleries, as the newsroom ordered them. */
export function useFotogalerias() {
  const list = useCollectionContentList(COLLECTIONS_FOTOGALERIAS)
  const { loading, error, refresh } = useListsStatus([list])
  return {
    fotogalerias: list.data?.notas.filter(({ thumbnailUrl, section }) => thumbnailUrl && section) ?? [],
    loading,
    error,
    refreshFotogalerias: refresh,
  }
}
