import type * as StoreModule from './useAutorStore'

const mockEntries = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockEntries.set(key, value),
    removeItem: async (key: string) => void mockEntries.delete(key),
  },
}))

const request = jest.spyOn(globalThis, 'fetch')
const nota = (idarticulo: string) => ({ idarticulo, headlines_basic: idarticulo, credits: '{"by":[]}' })
let notas: () => Response
let profile: () => Response

const startApp = () => {
  let store!: typeof StoreModule
  jest.isolateModules(() => (store = jest.requireActual('./useAutorStore')))
  return store.useAutorStore
}

beforeEach(() => {
  mockEntries.clear()
  jest.spyOn(console, 'error').mockImplementation()
  notas = () => Response.json([nota('A'), nota('A'), null, nota('B')])
  profile = () => Response.json({ slug: 'elena', byline: 'Elena', role: 'Reportera' })
  request.mockReset().mockImplementation(async (url) => (String(url).includes('author-service') ? profile() : notas()))
})

it('shares a load, and answers from the device for half an hour', async () => {
  const store = startApp()
  await Promise.all([store.getState().fetchScreenAutor('elena'), store.getState().fetchScreenAutor('elena')])
  expect(request).toHaveBeenCalledTimes(2)
  expect(store.getState().autores.elena).toMatchObject({ nombre: 'Elena', notas: [{ id: 'A' }, { id: 'B' }] })

  const restarted = startApp()
  await restarted.getState().fetchScreenAutor('elena')
  expect(restarted.getState().autores.elena?.notas).toHaveLength(2)
  expect(request).toHaveBeenCalledTimes(2)
})

it('keeps the notes it has when they cannot be refreshed, and does not take them for fresh', async () => {
  const store = startApp()
  await store.getState().fetchScreenAutor('elena')
  notas = () => new Response('', { status: 504 })
  await store.getState().fetchScreenAutor('elena', true)
  expect(store.getState().autores.elena?.notas).toHaveLength(2)
  notas = () => Response.json({ status: -1 })
  await store.getState().fetchScreenAutor('elena', true)
  expect(store.getState().autores.elena?.notas).toEqual([])
})

it('tells a failed profile, and keeps the record from before', async () => {
  const store = startApp()
  await store.getState().fetchScreenAutor('elena')
  for (const failure of [() => new Response('', { status: 404 }), () => Response.json({ message: 'caído' })]) {
    profile = failure
    await expect(store.getState().fetchScreenAutor('elena', true)).rejects.toThrow()
    expect(store.getState().error.elena).toEqual(expect.any(String))
    expect(store.getState().autores.elena?.nombre).toBe('Elena')
  }
})
