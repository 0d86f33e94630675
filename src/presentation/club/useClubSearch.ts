import { useEffect, useState } from 'react'
import type { ClubBenefit, ClubCategory } from '@/domain/entities/club'

const DEBOUNCE_MS = 300

export function filterBenefits(benefits: ClubBenefit[], query: string) {
  if (!query.trim()) return benefits
  const wanted = query.toLowerCase()
  return benefits.filter(({ beneficio, marca }) =>
    [beneficio, marca].some((text) => text.toLowerCase().includes(wanted)),
  )
}

/** What the reader looks for among the club's benefits: a text, a category, or both. */
export function useClubSearch(categories: ClubCategory[]) {
  const [query, setQuery] = useState('')
  const [settled, setSettled] = useState('')
  const [selectedId, setSelectedId] = useState<string | null>(null)

  useEffect(() => {
    const timer = setTimeout(() => setSettled(query), DEBOUNCE_MS)
    return () => clearTimeout(timer)
  }, [query])

  const selected = categories.find(({ id }) => id === selectedId)
  const base = selectedId === null ? categories.flatMap(({ beneficios }) => beneficios) : (selected?.beneficios ?? [])
  return {
    query,
    /** The query that the results answer. */
    settled,
    setQuery,
    clear() {
      setQuery('')
      setSettled('')
    },
    selectedId,
    /** Selects a category, or leaves the one that is selected already. */
    toggle: (id: string | null) => setSelectedId(id === selectedId ? null : id),
    isBrowsing: query === '' && selectedId === null,
    found: filterBenefits(base, settled),
    title: settled ? 'Resultados' : selectedId === null ? 'Cupones nuevos' : (selected?.categoria ?? 'Beneficios'),
  }
}
