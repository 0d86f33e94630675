import { persistQueryClientRestore, persistQueryClientSubscribe } from '@tanstack/react-query-persist-client'
import { clearAllCache, queryClient } from './queryClient'
import { createQueryPersistOptions } from './queryPersistence'

const options = { queryClient, ...createQueryPersistOptions() }

let restoring: Promise<void> | undefined

/** Fills the query cache with what the device holds; once, also when it is begun before the app is drawn. */
export function restoreQueries() {
  restoring ??= persistQueryClientRestore(options).catch(clearAllCache)
  return restoring
}

/** Saves each change from now on. Gives the function that ends it. */
export function saveQueries() {
  restoring = undefined
  return persistQueryClientSubscribe(options)
}
