import type { SecureStore } from './types'

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

const CIPHER = 'AES-GCM'

const openDatabase = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('secure-store', 1)
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys')
      request.result.createObjectStore('entries')
    }
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

/** Waits for the whole transaction, since a full disk only shows at its end. */
const run = <T>(
  database: IDBDatabase,
  name: 'keys' | 'entries',
  mode: IDBTransactionMode,
  action: (store: IDBObjectStore) => IDBRequest<T>,
) =>
  new Promise<T>((resolve, reject) => {
    const transaction = database.transaction(name, mode)
    const request = action(transaction.objectStore(name))
    transaction.oncomplete = () => resolve(request.result)
    transaction.onabort = () => reject(transaction.error)
  })

async function loadKey(database: IDBDatabase): Promise<CryptoKey> {
  const read = () => run<CryptoKey | undefined>(database, 'keys', 'readonly', (keys) => keys.get('main'))
  const stored = await read()
  if (stored) return stored
  const created = await crypto.subtle.generateKey({ name: CIPHER, length: 256 }, false, ['encrypt', 'decrypt'])
  // Another tab may have been first; then its key holds.
  await run(database, 'keys', 'readwrite', (keys) => keys.add(created, 'main')).catch(() => undefined)
  const kept = await read()
  if (!kept) throw new Error('The browser keeps no keys')
  return kept
}

async function openSealedStore(): Promise<SecureStore> {
  const database = await openDatabase()
  const key = await loadKey(database)
  return {
    async getItem(name) {
      const sealed = await run<Sealed | undefined>(database, 'entries', 'readonly', (entries) => entries.get(name))
      if (!sealed) return null
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: CIPHER, iv: sealed.iv }, key, sealed.data))
    },
    async setItem(name, value) {
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const data = await crypto.subtle.encrypt({ name: CIPHER, iv }, key, new TextEncoder().encode(value))
      await run(database, 'entries', 'readwrite', (entries) => entries.put({ iv, data } satisfies Sealed, name))
    },
    async deleteItem(name) {
      await run(database, 'entries', 'readwrite', (entries) => entries.delete(name))
    },
  }
}

function createMemoryStore(): SecureStore {
  const entries = new Map<string, string>()
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    deleteItem: async (key) => void entries.delete(key),
  }
}

let store: Promise<SecureStore> | undefined
let last: Promise<unknown> = Promise.resolve()

/** One after the other: encrypting takes a moment, and a deleted entry must not come back through an earlier write. */
function inTurn<T>(action: (target: SecureStore) => Promise<T>): Promise<T> {
  // Private windows may have no database, and plain http has no cryptography: nothing outlives the page there.
  store ??= openSealedStore().catch(createMemoryStore)
  const opened = store
  const result = last.then(async () => action(await opened))
  last = result.catch(() => undefined)
  return result
}

export const secureStore: SecureStore = {
  getItem: (key) => inTurn((target) => target.getItem(key)),
  setItem: (key, value) => inTurn((target) => target.setItem(key, value)),
  deleteItem: (key) => inTurn((target) => target.deleteItem(key)),
}
