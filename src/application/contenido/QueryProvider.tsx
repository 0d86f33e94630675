import { useEffect, useState, type PropsWithChildren } from 'react'
import { QueryClientProvider } from '@tanstack/react-query'
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client'
import { cleanupLegacyContentCache } from './legacyContentCache'
import { clearAllCache, queryClient } from './queryClient'
import { createQueryPersistOptions } from './queryPersistence'
import { setupQueryClientRuntime } from './queryRuntime'
import { featureFlags } from '@/shared/config/featureFlags'

/** The app's one query cache, with the articles and lists of the last day restored from the device. */
export function QueryProvider({ children, onRestored }: PropsWithChildren<{ onRestored?: () => void }>) {
  const [persistOptions] = useState(createQueryPersistOptions)

  useEffect(() => {
    setupQueryClientRuntime()
    void cleanupLegacyContentCache()
  }, [])

  if (!featureFlags.ENABLE_QUERY_PERSISTENCE) {
    return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  }
  return (
    <PersistQueryClientProvider
      client={queryClient}
      persistOptions={persistOptions}
      onSuccess={onRestored}
      onError={clearAllCache}
    >
      {children}
    </PersistQueryClientProvider>
  )
}
