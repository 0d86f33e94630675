import { useQueries } from '@tanstack/react-query'
import { notaToRelatedCard } from '@/shared/utils/mappers/notaToRelatedCard'
import { createNotaQueryOptions } from './useNotaQuery'

export const normalizeRelatedNotaIds = (ids: readonly string[] = []) => [
  ...new Set(ids.map((id) => id.trim()).filter(Boolean)),
]

/** The articles that another one names. Opening one of them later finds it stored. */
export function useFetchRelatedNotas(ids?: readonly string[]) {
  const results = useQueries({
    queries: normalizeRelatedNotaIds(ids).map((id) => createNotaQueryOptions({ id }, 'RELATED_NOTA_DETAIL')),
  })
  return {
    data: results.flatMap(({ data }) => (data && notaToRelatedCard(data)) ?? []),
    loading: results.some(({ isLoading }) => isLoading),
    // A stored article shows its card, whatever became of its refresh.
    error: results.find(({ data, error }) => error && !data)?.error ?? null,
  }
}
