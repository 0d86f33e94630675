/** Names what is open in the browser's tab, in its history and among its bookmarks. */
export type SetPageTitle = (title: string) => void
