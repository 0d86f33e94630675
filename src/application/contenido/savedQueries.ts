import {
  persistQueryClientRestore,
  persistQueryClientSave,
  persistQueryClientSubscribe,
} from '@tanstack/react-query-persist-client'
import { log } from '@/shared/lib/log'
import { onReaderChange } from '../cuenta/readerChange'
import { clearAllCache, queryClient } from './queryClient'
import { createQueryPersistOptions } from './queryPersistence'

const options = { queryClient, ...createQueryPersistOptions() }
const optionsAtOnce = { queryClient, ...createQueryPersistOptions({ atOnce: true }) }

let restoring: Promise<void> | undefined

/** Fills the query cache with what the device holds; once, also when it is begun before the app is drawn. */
export function restoreQueries() {
  restoring ??= persistQueryClientRestore(options)
    .catch(clearAllCache)
    // A full device cannot even forget, and the news must not wait for that.
    .catch((error: unknown) => log.warn('[savedQueries] The old snapshot could not be removed', error))
  return restoring
}

/** Saves each change from now on. Gives the function that ends it. */
export function saveQueries() {
  restoring = undefined
  const stops = [
    persistQueryClientSubscribe(options),
    // Who logs out may close the app the same moment, and the next reader must not find their articles.
    onReaderChange(() => void persistQueryClientSave(optionsAtOnce)),
  ]
  return () => stops.forEach((stop) => stop())
}
