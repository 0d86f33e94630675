import { useNavigationStore } from './useNavigationStore'

const HOUR = 3_600_000
const KEY = 'nav_menu_ruredezevuv'
const mockDevice = new Map<string, string>()
let mockIsFull = false

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => {
      if (mockIsFull) throw new Error('Sin espacio')
      mockDevice.set(key, value)
    },
    removeItem: async (key: string) => void mockDevice.delete(key),
  },
}))

const entry = (name: string, group: string, more: object = {}) => ({
  id: name,
  idhierarchy: `nav-${group}-sidebar`,
  display_name: name,
  url: `/${name}/`,
  ...more,
})

const answer = jest.fn<Promise<Response>, [string]>()
/** Answers each menu with its entries; a menu without any is an empty list. */
const publish = (menus: Record<string, unknown>) =>
  answer.mockImplementation(async (address) =>
    Response.json(menus[/hierarchy=nav-(\w+)-sidebar/.exec(address)![1]!] ?? []),
  )

const store = () => useNavigationStore.getState()
const labels = (group: 'secciones' | 'locales') => store().navData?.[group].map((item) => item.label)

/** As after a start of the app, with menus of this age on the device. */
function start(stored?: { entries: unknown; hoursAgo: number }) {
  useNavigationStore.setState(useNavigationStore.getInitialState(), true)
  mockDevice.clear()
  mockIsFull = false
  answer.mockReset()
  if (stored) {
    mockDevice.set(KEY, JSON.stringify({ timestamp: Date.now() - stored.hoursAgo * HOUR, value: stored.entries }))
  }
}

beforeAll(() => {
  global.fetch = answer as unknown as typeof fetch
})
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}))
afterEach(() => jest.restoreAllMocks())

it('reads the six menus once for all callers and finds them on the device at the next start', async () => {
  start()
  publish({
    // An entry belongs to the menu that it names, not to the one it came with.
    secciones: [entry('Nación', 'secciones'), entry('Puebla', 'locales')],
    locales: [entry('Hidalgo', 'locales', { secuencia: -1 })],
  })
  await Promise.all([store().fetchNavigation(), store().fetchNavigation()])
  expect(answer.mock.calls.map(([address]) => address.split('/navigation')[1])).toEqual(
    ['secciones', 'nuestrossitios', 'locales', 'ruredezevuv', 'multimedia', 'servicios'].map(
      (menu) => `?website=ruredezevuv&hierarchy=nav-${menu}-sidebar`,
    ),
  )
  expect([labels('secciones'), labels('locales')]).toEqual([['Nación'], ['Hidalgo', 'Puebla']])

  answer.mockClear()
  useNavigationStore.setState(useNavigationStore.getInitialState(), true)
  await store().fetchNavigation()
  expect(labels('secciones')).toEqual(['Nación'])
  expect(answer).not.toHaveBeenCalled()
})

it.each<[string, () => Promise<Response>, string]>([
  [
    'fail',
    async () => new Response('', { status: 500, statusText: 'Caído' }),
    'Error fetching nav-secciones-sidebar: 500 Caído',
  ],
  ['are broken', async () => new Response('[{'), expect.any(String)],
  ['are empty', async () => Response.json([]), expect.any(String)],
  ['never come', () => Promise.reject(new TypeError('Network request failed')), 'Network request failed'],
])('keeps the menus of other days, also for the next start, when the answers %s', async (_, response, error) => {
  start({ entries: [entry('Nación', 'secciones')], hoursAgo: 25 })
  answer.mockImplementation(response)
  for (const force of [false, true]) {
    await store().fetchNavigation(force)
    expect(store()).toMatchObject({ loading: false, error })
    expect(labels('secciones')).toEqual(['Nación'])
  }
  expect(answer).toHaveBeenCalledTimes(12)
  expect(mockDevice.get(KEY)).toContain('Nación')
})

it('keeps the entries of a menu that alone came back empty', async () => {
  start({ entries: [entry('Nación', 'secciones'), entry('Puebla', 'locales')], hoursAgo: 1 })
  publish({ secciones: [entry('Mundo', 'secciones')], locales: { error: 'mantenimiento' } })
  await store().fetchNavigation(true)
  expect([labels('secciones'), labels('locales')]).toEqual([['Mundo'], ['Puebla']])
})

it.each(['[]', '{', '{"timestamp":9e15,"value":[]}', '{"timestamp":9e15,"value":"nada"}'])(
  'asks the service when the device holds %s, and shows a menu that the device has no room for',
  async (text) => {
    start()
    mockDevice.set(KEY, text)
    mockIsFull = true
    publish({ secciones: [entry('Nación', 'secciones')] })
    await store().fetchNavigation()
    expect(store()).toMatchObject({ error: null, loading: false })
    expect(labels('secciones')).toEqual(['Nación'])
    expect(mockDevice.has(KEY)).toBe(false)
  },
)
