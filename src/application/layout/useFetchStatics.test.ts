const HOUR = 3_600_000
const KEY = 'useFetchStaticsCache_v1'
const mockDevice = new Map<string, string>()

jest.mock('@/platform/keyValue', () => ({
  keyValue: {
    getItem: async (key: string) => mockDevice.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockDevice.set(key, value),
  },
}))

const terms = { titulo: 'Términos y condiciones', cuerpo: 'guardados' }
const faq = { titulo: 'Preguntas frecuentes', cuerpo: 'nuevas' }
const answer = jest.fn<Promise<Response>, []>()

/** The pages as after a start of the app. */
function start() {
  jest.resetModules()
  return jest.requireActual<typeof import('./useFetchStatics')>('./useFetchStatics').useStaticsStore.getState
}
const save = (filteredData: unknown, hoursAgo: number) =>
  mockDevice.set(KEY, JSON.stringify({ filteredData, fetchedAt: Date.now() - hoursAgo * HOUR }))

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation()
  mockDevice.clear()
  answer.mockReset()
  global.fetch = () => answer()
})

it('asks for nothing while the saved pages are fresh, and shows old ones until the new ones are there', async () => {
  save([terms], 47)
  await start()().load()
  expect(answer).not.toHaveBeenCalled()

  save([terms], 49)
  let send = (_: Response) => {}
  answer.mockReturnValue(new Promise((resolve) => (send = resolve)))
  const state = start()
  const reading = state().load()
  await new Promise((resolve) => setTimeout(resolve))
  expect(state()).toMatchObject({ filteredData: [terms], loading: true })
  send(Response.json({ data: [faq] }))
  await reading
  expect(state()).toMatchObject({ filteredData: [faq], loading: false, error: null })
  expect(mockDevice.get(KEY)).toContain('nuevas')
})

it.each<[string, () => Response]>([
  ['fails', () => new Response('', { status: 500 })],
  ['holds none of them', () => Response.json([{ titulo: 'Contacto' }])],
  ['is an error', () => Response.json({ message: 'mantenimiento' })],
])('keeps old pages when the answer %s', async (_, response) => {
  save([terms, null, { titulo: 7 }], 49)
  answer.mockImplementation(async () => response())
  const state = start()
  await state().load()
  expect(state()).toMatchObject({ filteredData: [terms, { titulo: '7' }], error: expect.any(String) })
})
