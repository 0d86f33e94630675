/** What site search knows of a page. The service may leave out any of it, or send something else in its place. */
export type QuerylyItem = Partial<Record<string, unknown>>

/** One row of search results. Texts are "" when the service has none. */
export interface SearchResultItem {
  title: string
  /** The page's address. */
  url: string
  image: string
  pubdate: string
  author?: string
}

/** Narrows a search to pages that the service files under this value. */
export interface SearchFacet {
  facetedKey: string
  facetedValue: string
}
