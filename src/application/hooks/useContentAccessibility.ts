type LoadingState = 'loading' | 'loaded' | 'error'

/** What an article tells a screen reader. Silent until the app speaks. */
export const useContentAccessibility = (_options: { contentType?: string } = {}) => ({
  shouldAnnounce: false as boolean,
  announceLoadingState: (_state: LoadingState, _detail?: string) => {},
})
