import { useState } from 'react'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { useSearchQueryContext } from '@/application/busqueda/SearchQueryProvider'
import { SearchInput } from './SearchInput'

/** The search bar with what is typed in it. `onSearchComplete` hears of each new search once. */
export function SearchInputWithQuery({ onSearchComplete }: { onSearchComplete: (term: string) => void }) {
  const { query } = useSearchQueryContext()
  const [text, setText] = useState(query)
  const [submitted, setSubmitted] = useState(query)
  const [known, setKnown] = useState(query)
  // A link, or the page loaded again, brings a search that nobody typed here.
  if (query !== known) {
    setKnown(query)
    setText(query)
    setSubmitted(query)
  }
  const { logSearch } = useGA4Events()

  const submit = () => {
    const term = text.trim()
    if (!term) return
    logSearch({ search_term: term })
    if (term === submitted) return
    setSubmitted(term)
    onSearchComplete(term)
  }

  return <SearchInput value={text} onChangeText={setText} onSubmit={submit} />
}
