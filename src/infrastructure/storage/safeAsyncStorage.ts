import { keyValue } from '@/platform/keyValue'
import { log } from '@/shared/lib/log'
import { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength, logAsyncStorageBudgetExceeded } from './asyncStorageBudget'

export { ASYNC_STORAGE_ENTRY_MAX_BYTES, getUtf8ByteLength }

/** The key-value store for callers that only want to know whether it worked: nothing here rejects. */
export const safeAsyncStorage = {
  async getItem(key: string) {
    try {
      return await keyValue.getItem(key)
    } catch (error) {
      log.error('[SafeAsyncStorage] Error leyendo', { key, error })
      return null
    }
  },

  async setItem(key: string, value: string) {
    try {
      const bytes = getUtf8ByteLength(value)
      if (bytes > ASYNC_STORAGE_ENTRY_MAX_BYTES) {
        logAsyncStorageBudgetExceeded('SafeAsyncStorage', key, bytes)
        return false
      }
      await keyValue.setItem(key, value)
      return true
    } catch (error) {
      log.error('[SafeAsyncStorage] Error escribiendo', { key, error })
      return false
    }
  },

  async removeItem(key: string) {
    try {
      await keyValue.removeItem(key)
      return true
    } catch (error) {
      log.warn('[SafeAsyncStorage] Error removiendo', { key, error })
      return false
    }
  },

  async clear() {
    try {
      await keyValue.clear()
      return true
    } catch (error) {
      log.error('[SafeAsyncStorage] Error limpiando storage', { error })
      return false
    }
  },

  async getAllKeys() {
    try {
      return [...(await keyValue.getAllKeys())]
    } catch (error) {
      log.warn('[SafeAsyncStorage] Error obteniendo keys', { error })
      return []
    }
  },

  /** Where a persisted store saves itself; the store is told when that fails. */
  createStoreStorage: () => ({
    getItem: (name: string) => safeAsyncStorage.getItem(name),
    async setItem(name: string, value: string) {
      if (!(await safeAsyncStorage.setItem(name, value))) throw new Error(`"${name}" could not be saved on the device`)
    },
    async removeItem(name: string) {
      await safeAsyncStorage.removeItem(name)
    },
  }),
}
