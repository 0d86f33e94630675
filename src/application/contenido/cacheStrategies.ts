import { queryClient } from './queryClient'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

const strategy = (staleTime: number, gcTime: number, refetches: boolean, retry: number) => ({
  staleTime,
  gcTime,
  refetchOnMount: refetches,
  refetchOnWindowFocus: refetches,
  retry,
})

/** How fresh each kind of content has to be, for queries without numbers of their own. */
export const CACHE_STRATEGIES = {
  NEWS: strategy(2 * MINUTE, 10 * MINUTE, true, 3),
  SPORTS: strategy(MINUTE, 15 * MINUTE, true, 2),
  OPINIONS: strategy(10 * MINUTE, 30 * MINUTE, false, 1),
  PODCASTS: strategy(2 * HOUR, HOUR, false, 1),
  USER_CONFIG: strategy(24 * HOUR, 4 * HOUR, false, 2),
}

export type ContentKind = keyof typeof CACHE_STRATEGIES

export const getQueryConfig = (kind: ContentKind) => CACHE_STRATEGIES[kind]

/** What is on the screen is asked for again at once: "user-config" for USER_CONFIG. */
export const invalidateByType = (kind: ContentKind) =>
  queryClient.invalidateQueries({ queryKey: [kind.toLowerCase().replace('_', '-')] })
