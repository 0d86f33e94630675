const HOUR = 3_600_000
const KEY = 'nav_menu_ruredezevuv'
const mockDevice = new Map<string, string>()

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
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

/** The store as after a start of the app. */
function start() {
  jest.resetModules()
  const { useNavigationStore } = jest.requireActual<typeof import('./useNavigationStore')>('./useNavigationStore')
  const state = useNavigationStore.getState
  return {
    state,
    fetch: (force?: boolean) => state().fetchNavigation(force),
    labels: (group: 'secciones' | 'locales') => state().navData?.[group].map((item) => item.label),
  }
}

/** Leaves menus on the device, and makes them this old. */
async function leave(menus: Record<string, unknown>, hoursAgo: number) {
  publish(menus)
  await start().fetch()
  const stored = JSON.parse(mockDevice.get(KEY)!)
  mockDevice.set(KEY, JSON.stringify({ ...stored, lastFetched: Date.now() - hoursAgo * HOUR }))
  answer.mockReset()
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation()
  mockDevice.clear()
  answer.mockReset()
  // Not the mock itself, whose calls are forgotten at every start.
  global.fetch = (address) => answer(address as string)
})

it('reads the six menus once for all callers and finds them on the device at the next start', async () => {
  publish({
    // An entry belongs to the menu that it names, not to the one it came with.
    secciones: [entry('Nación', 'secciones'), entry('Puebla', 'locales')],
    locales: [entry('Hidalgo', 'locales', { secuencia: -1 })],
  })
  const first = start()
  await Promise.all([first.fetch(), first.fetch()])
  expect(answer.mock.calls.map(([address]) => address.split('/navigation')[1])).toEqual(
    ['secciones', 'nuestrossitios', 'locales', 'ruredezevuv', 'multimedia', 'servicios'].map(
      (menu) => `?website=ruredezevuv&hierarchy=nav-${menu}-sidebar`,
    ),
  )
  expect([first.labels('secciones'), first.labels('locales')]).toEqual([['Nación'], ['Hidalgo', 'Puebla']])

  answer.mockClear()
  const next = start()
  await next.fetch()
  expect(next.labels('secciones')).toEqual(['Nación'])
  expect(answer).not.toHaveBeenCalled()
})

it.each<[string, () => Promise<Response>, string]>([
  ['fail', async () => new Response('', { status: 500 }), 'Error fetching nav-secciones-sidebar: 500'],
  ['are broken', async () => new Response('[{'), 'Respuesta inválida del servidor'],
  ['are empty', async () => Response.json([]), expect.any(String)],
  ['never come', () => Promise.reject(new TypeError('Network request failed')), 'Network request failed'],
])('keeps the menus of other days, also for the next start, when the answers %s', async (_, response, error) => {
  await leave({ secciones: [entry('Nación', 'secciones')] }, 25)
  answer.mockImplementation(response)
  for (const { fetch, state, labels } of [start(), start()]) {
    await fetch()
    await fetch(true)
    expect(state()).toMatchObject({ loading: false, error })
    expect(labels('secciones')).toEqual(['Nación'])
  }
  expect(answer).toHaveBeenCalledTimes(24)
})

it('keeps the entries of a menu that alone came back empty', async () => {
  await leave({ secciones: [entry('Nación', 'secciones')], locales: [entry('Puebla', 'locales')] }, 1)
  publish({ secciones: [entry('Mundo', 'secciones')], locales: { error: 'mantenimiento' } })
  const { fetch, labels } = start()
  await fetch(true)
  expect([labels('secciones'), labels('locales')]).toEqual([['Mundo'], ['Puebla']])
})

it.each(['[]', '{', '{"navData":{"secciones":[{"label":7}, null]},"lastFetched":9e15}'])(
  'asks the service when the device holds %s',
  async (text) => {
    mockDevice.set(KEY, text)
    publish({ secciones: [entry('Nación', 'secciones')] })
    const { fetch, labels } = start()
    await fetch()
    expect(labels('secciones')).toEqual(['Nación'])
  },
)
