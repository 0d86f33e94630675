import { keyValue } from '@/platform/keyValue'
import { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength, logAsyncStorageBudgetExceeded } from './asyncStorageBudget'

export { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength }

interface TimedRecord<T> {
  timestamp: number
  value: T
}

/** Values kept with the time they were written. The store's failures reach the caller. */
export const asyncStorageService = {
  /** A value that is too large is left out, and an older one stays. */
  async storeData(key: string, value: unknown) {
    const text = JSON.stringify({ timestamp: Date.now(), value } satisfies TimedRecord<unknown>)
    const bytes = getUtf8ByteLength(text)
    if (bytes > ASYNC_STORAGE_ENTRY_MAX_BYTES) return logAsyncStorageBudgetExceeded('asyncStorageService', key, bytes)
    await keyValue.setItem(key, text)
  },

  async getData<T>(key: string, maxAgeMs = Infinity): Promise<T | null> {
    const record: TimedRecord<T> | null = JSON.parse((await keyValue.getItem(key)) || 'null')
    if (!record) return null
    if (!(Date.now() - record.timestamp > maxAgeMs)) return record.value
    await keyValue.removeItem(key).catch(() => undefined)
    return null
  },

  removeData: (key: string) => keyValue.removeItem(key),

  clearAll: () => keyValue.clear(),

  getAllKeys: async () => [...(await keyValue.getAllKeys())],

  /** Every entry as it is stored, with its time. */
  async getAllData() {
    const entries = await keyValue.multiGet(await keyValue.getAllKeys())
    return entries.map(([key, text]): { key: string; value: unknown } => ({ key, value: JSON.parse(text || 'null') }))
  },
}
