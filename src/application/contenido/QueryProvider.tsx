import { IsRestoringProvider, QueryClientProvider } from '@tanstack/react-query'
import { useEffect, useState, type PropsWithChildren } from 'react'
import { featureFlags } from '@/shared/config/featureFlags'
import { cleanupLegacyContentCache } from './legacyContentCache'
import { queryClient } from './queryClient'
import { restoreQueries, saveQueries } from './savedQueries'
import { setupQueryClientRuntime } from './queryRuntime'

/** The app's one query cache, with the articles and lists of the last day restored from the device. */
export function QueryProvider({ children }: PropsWithChildren) {
  const [isRestoring, setIsRestoring] = useState(featureFlags.ENABLE_QUERY_PERSISTENCE)

  useEffect(() => {
    setupQueryClientRuntime()
    void cleanupLegacyContentCache()
    if (featureFlags.ENABLE_QUERY_PERSISTENCE) void restoreQueries().then(() => setIsRestoring(false))
  }, [])
  useEffect(() => {
    if (featureFlags.ENABLE_QUERY_PERSISTENCE && !isRestoring) return saveQueries()
  }, [isRestoring])

  return (
    <QueryClientProvider client={queryClient}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  )
}
