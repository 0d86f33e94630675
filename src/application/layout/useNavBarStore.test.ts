const HOUR = 3_600_000
const KEY = 'section_:nav-bar'
const mockDevice = new Map<string, string>()

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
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

/** The store as after a start of the app. */
function start() {
  jest.resetModules()
  const { useNavBarStore } = jest.requireActual<typeof import('./useNavBarStore')>('./useNavBarStore')
  return useNavBarStore.getState
}

const store = (navItems: unknown, hoursAgo: number) =>
  mockDevice.set(KEY, JSON.stringify({ navItems, lastFetchTime: Date.now() - hoursAgo * HOUR }))

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation()
  mockDevice.clear()
  answer.mockReset()
  // Not the mock itself, whose calls are forgotten at every start.
  global.fetch = () => answer()
})

it("takes the strip's entries in the order of their positions, asking once for all callers", async () => {
  answer.mockResolvedValue(
    reply({
      total_data: 4,
      10: entry('c', { 'nav-secciones-sidebar': {} }),
      1: entry('a'),
      2: entry('b', { otra: 1 }),
    }),
  )
  const state = start()
  await Promise.all([state().fetchNavBarData(), state().fetchNavBarData()])
  expect(state()).toMatchObject({ navItems: [item('a'), item('c')], isLoading: false, error: null })
  await state().fetchNavBarData()
  expect(answer).toHaveBeenCalledTimes(1)
})

it.each<[string, () => Promise<Response>]>([
  ['fails', async () => new Response('caído', { status: 503 })],
  ['is a web page', async () => new Response('<html>', { headers: { 'content-type': 'text/html' } })],
  ['holds no sections', async () => reply([])],
  ['holds none that can be opened', async () => reply([{ ...entry('x'), url: null }, null, entry(' ')])],
  ['never comes', () => Promise.reject(new TypeError('Network request failed'))],
])('keeps the menu of other days, also for the next start, when the answer %s', async (_, response) => {
  store([item('nacion')], 30)
  answer.mockImplementation(response)
  for (const state of [start(), start()]) {
    await state().fetchNavBarData()
    await state().refreshNavBarData()
    expect(state()).toMatchObject({ navItems: [item('nacion')], isLoading: false, error: expect.any(String) })
  }
})

it.each([[[]], [{}], [null], [[{ id: 'x', label: { es: 'x' }, url: '/x/' }, null]]])(
  'asks the service when the device holds %j',
  async (navItems) => {
    store(navItems, 1)
    answer.mockResolvedValue(reply([entry('nacion')]))
    const state = start()
    await state().fetchNavBarData()
    expect(state().navItems).toEqual([item('nacion')])
  },
)

it('reads a menu again once it is two hours old, and draws nothing anew when it is the same', async () => {
  answer.mockResolvedValue(reply([entry('nacion')]))
  store([item('nacion')], 1)
  await start()().fetchNavBarData()
  expect(answer).not.toHaveBeenCalled()

  store([item('nacion')], 3)
  const state = start()
  const reading = state().fetchNavBarData()
  await new Promise((resolve) => setTimeout(resolve))
  const before = state().navItems
  await reading
  expect(answer).toHaveBeenCalledTimes(1)
  expect(before).toEqual([item('nacion')])
  expect(state().navItems).toBe(before)
})

it('stays empty when it is cleared before the stored menu is back', async () => {
  store([item('nacion')], 1)
  const state = start()
  expect(state().getCacheAge()).toBe(0)
  await state().clearCache()
  for (const next of [state, start()]) {
    await new Promise((resolve) => setTimeout(resolve))
    expect(next().navItems).toEqual([])
  }
})
