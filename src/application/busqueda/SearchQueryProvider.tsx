import { createContext, useContext, useState, type PropsWithChildren } from 'react'

interface SearchQuery {
  /** What the reader last searched for. */
  query: string
  setQuery: (query: string) => void
}

const SearchQueryContext = createContext<SearchQuery>({ query: '', setQuery: () => {} })

/** Carries the search from the bar above the screens to the screen with its results. */
export function SearchQueryProvider({ children }: PropsWithChildren) {
  const [query, setQuery] = useState('')
  return <SearchQueryContext value={{ query, setQuery }}>{children}</SearchQueryContext>
}

export const useSearchQueryContext = () => useContext(SearchQueryContext)
