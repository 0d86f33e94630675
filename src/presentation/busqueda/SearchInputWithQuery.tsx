import { useState } from 'react'
import { useGA4Events } from '@/application/analytics/useGA4Events'
import { SearchInput } from './SearchInput'

/** The search bar with what is typed in it. `onSearchComplete` hears of each new search once. */
export function SearchInputWithQuery({ onSearchComplete }: { onSearchComplete: (term: string) => void }) {
  const [text, setText] = useState('')
  const [submitted, setSubmitted] = useState('')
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
