import { useKeptFresh } from '../common/useKeptFresh'
import { useMinutoxMinutoStore } from './minutoxminutoStore'

/** The running feed; while `enabled`, it is read whenever it is missing or old. */
export function useMinutoxMinuto({ enabled = true } = {}) {
  const data = useMinutoxMinutoStore((state) => state.data)
  const loading = useMinutoxMinutoStore((state) => state.loading)
  const error = useMinutoxMinutoStore((state) => state.error)
  const fetchMinutoxMinuto = useMinutoxMinutoStore((state) => state.fetchMinutoxMinuto)
  const revalidate = useMinutoxMinutoStore((state) => state.revalidate)
  useKeptFresh(fetchMinutoxMinuto, enabled)

  return { data, loading, error, refetch: revalidate }
}
