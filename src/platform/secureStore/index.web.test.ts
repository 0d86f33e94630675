/** As much of the browser's database as the store uses; what is in `stores` outlives a reload of the page. */
function createDatabase() {
  const stores: Record<string, Map<string, unknown>> = {}
  const database = {
    createObjectStore: (name: string) => (stores[name] = new Map()),
    transaction(name: string) {
      const entries = stores[name]!
      const transaction: { oncomplete?: () => void; objectStore: () => object } = {
        objectStore: () => ({
          get: (key: string) => ({ result: entries.get(key) }),
          add: (value: unknown, key: string) => ({ result: entries.set(key, value) }),
          put: (value: unknown, key: string) => ({ result: entries.set(key, value) }),
          delete: (key: string) => ({ result: entries.delete(key) }),
        }),
      }
      setTimeout(() => transaction.oncomplete?.())
      return transaction
    },
  }
  const open = () => {
    const request: { result: object; onupgradeneeded?: () => void; onsuccess?: () => void } = { result: database }
    setTimeout(() => {
      if (!stores.entries) request.onupgradeneeded?.()
      request.onsuccess?.()
    })
    return request
  }
  return { open, stores }
}

function loadPage() {
  jest.resetModules()
  return jest.requireActual<typeof import('./index.web')>('./index.web').secureStore
}

afterEach(() => {
  Reflect.deleteProperty(globalThis, 'indexedDB')
})

it('keeps an entry over a reload, sealed with a key that cannot be read', async () => {
  const indexedDB = createDatabase()
  Object.assign(globalThis, { indexedDB })
  await loadPage().setItem('user_data', 'señal secreta')

  expect(await loadPage().getItem('user_data')).toBe('señal secreta')
  const { data } = indexedDB.stores.entries!.get('user_data') as { data: ArrayBuffer }
  expect(Buffer.from(data).toString()).not.toContain('secreta')
  expect(indexedDB.stores.keys!.get('main')).toMatchObject({ extractable: false })
})

it('does not bring a session back that was deleted right after it was written', async () => {
  Object.assign(globalThis, { indexedDB: createDatabase() })
  const store = loadPage()
  await Promise.all([store.setItem('user_data', 'sesión'), store.deleteItem('user_data')])
  expect(await store.getItem('user_data')).toBeNull()
})

it('falls back on memory where the browser has no database', async () => {
  const store = loadPage()
  await store.setItem('font_size_preference', 'large')
  expect(await store.getItem('font_size_preference')).toBe('large')
  expect(await loadPage().getItem('font_size_preference')).toBeNull()
})
