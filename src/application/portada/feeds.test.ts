import { makeElemento } from '../../../test/makeNota'

const MINUTE = 60_000
const mockDevice = new Map<string, string>()

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
  },
}))

const answer = jest.fn<Promise<Response>, []>()
const reply = (elements: object[]) => async () => Response.json({ content_elements: elements })
const elements = (ids: string[]) => ids.map((_id) => makeElemento({ _id }))

/** The stores as after a start of the app: with what the device kept, and nothing else. */
function start() {
  jest.resetModules()
  const { useCartonStoriesStore } = jest.requireActual<typeof import('./cartonStoriesStore')>('./cartonStoriesStore')
  const { useMinutoxMinutoStore } = jest.requireActual<typeof import('./minutoxminutoStore')>('./minutoxminutoStore')
  return {
    cartones: {
      fetch: (force?: boolean) => useCartonStoriesStore.getState().fetchCartonStories('ruredezevuv', 10, 0, force),
      shown: () => useCartonStoriesStore.getState().carouselItems,
      state: useCartonStoriesStore.getState,
    },
    minuto: {
      fetch: (force?: boolean) => useMinutoxMinutoStore.getState().fetchMinutoxMinuto(force),
      shown: () => useMinutoxMinutoStore.getState().data,
      state: useMinutoxMinutoStore.getState,
    },
  }
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] })
  jest.spyOn(console, 'error').mockImplementation()
  mockDevice.clear()
  answer.mockReset()
  // Not the mock itself, whose calls are forgotten at every start.
  global.fetch = () => answer()
})

describe.each([
  ['cartones', 15],
  ['minuto', 3],
] as const)('%s', (name, freshMinutes) => {
  it('asks again only when the last answer is old, also after a restart', async () => {
    answer.mockImplementation(reply(elements(['UNO'])))
    await start()[name].fetch()
    expect(answer).toHaveBeenCalledTimes(1)

    jest.advanceTimersByTime((freshMinutes - 1) * MINUTE)
    const store = start()[name]
    await store.fetch()
    expect(answer).toHaveBeenCalledTimes(1)
    expect(store.shown()).toMatchObject([{ id: 'UNO' }])

    jest.advanceTimersByTime(2 * MINUTE)
    await store.fetch()
    expect(answer).toHaveBeenCalledTimes(2)
  })

  it('keeps what it has when a refresh fails, and the very same objects when nothing changed', async () => {
    answer.mockImplementation(reply(elements(['UNO', 'DOS'])))
    const store = start()[name]
    await store.fetch()
    const before = store.shown()

    for (const fail of [
      () => Promise.reject(new TypeError('Network request failed')),
      reply([]),
      async () => Response.json({ message: 'mantenimiento' }),
    ]) {
      answer.mockImplementationOnce(fail)
      await store.fetch(true)
      expect(store.state()).toMatchObject({ error: expect.any(String), loading: false })
      expect(store.shown()).toBe(before)
    }

    await store.fetch(true)
    expect(store.state().error).toBeNull()
    expect(store.shown()).toBe(before)
  })

  it('starts empty when the device holds something unreadable', async () => {
    for (const key of ['carton-stories-store', 'minutoxminuto-store']) mockDevice.set(key, '{"carouselItems":')
    answer.mockImplementation(reply(elements(['UNO'])))
    const store = start()[name]
    await store.fetch()
    expect(store.shown()).toHaveLength(1)
  })
})

it('shows ten cartoons, each under its section', async () => {
  answer.mockImplementation(reply(elements('ABCDEFGHIJKL'.split(''))))
  const { cartones } = start()
  await cartones.fetch()
  expect(cartones.shown()).toHaveLength(10)
  expect(cartones.shown()[0]).toMatchObject({ id: 'A', section: 'Carton' })
})

it('runs the feed from the newest note down, without those that lack a picture', async () => {
  const at = (_id: string, display_date: string, promo_items?: object) =>
    makeElemento({ _id, display_date, ...(promo_items && { promo_items }) })
  answer.mockImplementation(
    reply([
      at('VIEJA', '2026-06-11T10:00:00Z'),
      at('SIN-FOTO', '2026-06-11T13:00:00Z', {}),
      at('NUEVA', '2026-06-11T12:00:00Z'),
      at('MEDIA', '2026-06-11T11:00:00Z'),
    ]),
  )
  const { minuto } = start()
  await Promise.all([minuto.fetch(), minuto.fetch()])
  expect(minuto.shown()?.map(({ id }) => id)).toEqual(['NUEVA', 'MEDIA', 'VIEJA'])
  expect(answer).toHaveBeenCalledTimes(1)
})
