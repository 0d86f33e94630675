import { useNavBarStore } from './useNavBarStore'

const HOUR = 3_600_000
const mockDevice = new Map<string, string>()

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
    removeItem: async (key: string) => void mockDevice.delete(key),
  },
}))

const entry = (name: string, parent: unknown = { 'nav-noticias': null }) => ({
  _id: name,
  display_name: name,
  url: `/${name}/`,
  parent,
})
const item = (name: string) => ({ id: name, label: name, url: `/${name}/`, children: [] })

const answer = jest.fn<Promise<Response>, []>()
const reply = (children: unknown) => Response.json({ data: { children } })

const store = () => useNavBarStore.getState()

/** As after a start of the app, with a menu of this age on the device. */
function start(stored?: { items: unknown[]; hoursAgo: number }) {
  useNavBarStore.setState(useNavBarStore.getInitialState(), true)
  mockDevice.clear()
  answer.mockReset()
  if (!stored) return
  mockDevice.set('section_:nav-bar', JSON.stringify(stored.items))
  mockDevice.set('section_:nav-bar:timestamp', String(Date.now() - stored.hoursAgo * HOUR))
}

beforeAll(() => {
  global.fetch = answer as unknown as typeof fetch
})

it("takes the strip's entries in the order of their positions, asking once for all callers", async () => {
  start()
  answer.mockResolvedValue(
    reply({
      total_data: 4,
      10: entry('c', { 'nav-secciones-sidebar': {} }),
      1: entry('a'),
      2: entry('b', { otra: 1 }),
    }),
  )
  await Promise.all([store().fetchNavBarData(), store().fetchNavBarData()])
  expect(store()).toMatchObject({ navItems: [item('a'), item('c')], isLoading: false, error: null })
  expect(answer).toHaveBeenCalledTimes(1)

  await store().fetchNavBarData()
  expect(answer).toHaveBeenCalledTimes(1)
})

it.each<[string, () => Promise<Response>]>([
  ['fails', async () => new Response('caído', { status: 503 })],
  ['is a web page', async () => new Response('<html>', { headers: { 'content-type': 'text/html' } })],
  ['holds no sections', async () => reply([])],
  ['never comes', () => Promise.reject(new TypeError('Network request failed'))],
])('keeps the menu of other days, also for the next start, when the answer %s', async (_, response) => {
  start({ items: [item('nacion')], hoursAgo: 30 })
  answer.mockImplementation(response)
  for (const read of [store().fetchNavBarData, store().refreshNavBarData]) {
    await read()
    expect(store()).toMatchObject({ navItems: [item('nacion')], isLoading: false, error: expect.any(Error) })
  }
  expect(mockDevice.get('section_:nav-bar')).toBe(JSON.stringify([item('nacion')]))
})

it('asks again when what is stored is empty or broken', async () => {
  for (const text of ['[]', '{', 'null']) {
    start({ items: [], hoursAgo: 1 })
    mockDevice.set('section_:nav-bar', text)
    answer.mockResolvedValue(reply([entry('nacion')]))
    await store().fetchNavBarData()
    expect(store().navItems).toEqual([item('nacion')])
  }
})

it('reads a menu again in silence once it is two hours old', async () => {
  start({ items: [item('nacion')], hoursAgo: 3 })
  await store().fetchNavBarData()
  expect(answer).not.toHaveBeenCalled()
  const before = store().navItems

  answer.mockResolvedValueOnce(reply([entry('nacion')]))
  await store().revalidateNavBarData()
  expect(store().navItems).toBe(before)
  expect(Number(mockDevice.get('section_:nav-bar:timestamp'))).toBeGreaterThan(Date.now() - HOUR)

  await store().revalidateNavBarData()
  expect(answer).toHaveBeenCalledTimes(1)
})
