import type * as StoreModule from './useAutorStore'

const mockEntries = new Map<string, string>()
jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockEntries.set(key, value),
    removeItem: async (key: string) => void mockEntries.delete(key),
    getAllKeys: async () => [...mockEntries.keys()],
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

const FAILED = () => new Response('', { status: 504 })
const REFUSED = () => Response.json({ message: 'Internal error' })
const EMPTY = () => Response.json([])
const NONE = () => Response.json({ status: -1, message: 'NOK' })

it.each([FAILED, REFUSED, EMPTY, NONE])('keeps the notes it has, and asks for them again: %p', async (answer) => {
  await startApp().getState().fetchScreenAutor('elena')
  notas = answer
  const store = startApp()
  await store.getState().fetchScreenAutor('elena', true)
  expect(store.getState().autores.elena?.notas).toHaveLength(2)
})

it.each([FAILED, REFUSED])('takes no failure for somebody who has written nothing: %p', async (answer) => {
  notas = answer
  const store = startApp()
  await expect(store.getState().fetchScreenAutor('elena')).rejects.toThrow()
  expect(store.getState().error.elena).toEqual(expect.any(String))
  expect(store.getState().autores.elena).toBeUndefined()
})

it('asks again about somebody who had written nothing', async () => {
  notas = NONE
  await startApp().getState().fetchScreenAutor('elena')
  notas = () => Response.json([nota('A')])
  const store = startApp()
  await store.getState().fetchScreenAutor('elena')
  expect(store.getState().autores.elena?.notas).toHaveLength(1)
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

it('keeps the last twenty authors, those of earlier versions among them', async () => {
  const autor = (slug: string) => ({ slug, nombre: slug, notas: [] })
  const slugs = Array.from({ length: 30 }, (_, i) => `autor-${i}`)
  // All of them in one entry, and most once more in their own.
  mockEntries.set('autor-store', JSON.stringify({ autores: Object.fromEntries(slugs.map((s) => [s, autor(s)])) }))
  slugs.slice(12).forEach((slug, i) => {
    mockEntries.set(`screen_autor_${slug}`, JSON.stringify({ timestamp: 1000 + i, value: autor(slug) }))
  })
  await startApp().getState().fetchScreenAutor('elena')
  expect([...mockEntries.keys()].sort()).toEqual(
    ['elena', 'autor-11', ...slugs.slice(12)].map((slug) => `screen_autor_${slug}`).sort(),
  )
})
