import { keyValue } from '@/platform/keyValue'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { isRecord, readList } from '@/shared/utils/read'

export const BASIC_SYNC_QUEUE_KEY = '@sync_queue'
export const BASIC_LAST_SYNC_KEY = '@last_sync'
export const ENHANCED_SYNC_QUEUE_KEY = '@enhanced_sync_queue'
export const ENHANCED_LAST_SYNC_KEY = '@enhanced_last_sync'
export const NETWORK_SYNC_CONFIG_KEY = '@network_sync_config'
export const SYNC_FAILURES_KEY = '@sync_failures'

/** Something the reader did that is still to be worked off. */
export interface SyncMutation {
  id: string
  type: string
  timestamp: number
  retryCount: number
  maxRetries: number
}

/** Rejects when the device cannot read it, or it is no JSON: then the stored queue stays as it is. */
export async function readQueue<Mutation extends SyncMutation>(key: string): Promise<Mutation[]> {
  const stored: unknown = JSON.parse((await keyValue.getItem(key)) || '[]')
  return readList(stored, (entry) =>
    isRecord(entry) && typeof entry.id === 'string' ? (entry as unknown as Mutation) : null,
  )
}

/** Writes back only what a run did: `worked` holds each entry it took, changed or null for gone. */
export async function settleQueue<Mutation extends SyncMutation>(key: string, worked: Map<string, Mutation | null>) {
  const now = await readQueue<Mutation>(key)
  const rest = now.flatMap((entry) => {
    const news = worked.get(entry.id)
    return news === undefined ? [entry] : (news ?? [])
  })
  await safeAsyncStorage.setItem(key, JSON.stringify(rest))
}
