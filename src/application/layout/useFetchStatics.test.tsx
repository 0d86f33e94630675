import AsyncStorage from '@react-native-async-storage/async-storage'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useFetchStatics } from './useFetchStatics'

const HOUR = 3_600_000
const KEY = 'useFetchStaticsCache_v1'
const terms = { titulo: 'Términos y condiciones', cuerpo: 'guardados' }
const faq = { titulo: 'Preguntas frecuentes', cuerpo: 'nuevas' }

const answer = jest.fn<Promise<unknown>, []>()
const reply = (body: unknown) => ({ ok: true, json: async () => body })

beforeAll(() => {
  global.fetch = answer as unknown as typeof fetch
})
beforeEach(async () => {
  answer.mockReset()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  await AsyncStorage.clear()
})

const save = (hoursAgo: number) =>
  AsyncStorage.setItem(KEY, JSON.stringify({ data: [terms], timestamp: Date.now() - hoursAgo * HOUR }))

async function load() {
  const { result } = renderHook(useFetchStatics)
  await waitFor(() => expect(result.current.loading).toBe(false))
  return result
}

it('asks for nothing while the saved pages are fresh', async () => {
  await save(47)
  expect((await load()).current).toMatchObject({ filteredData: [terms], error: null })
  expect(answer).not.toHaveBeenCalled()
})

it('replaces old pages and saves the new ones', async () => {
  await save(49)
  answer.mockResolvedValue(reply({ data: [faq] }))
  expect((await load()).current).toMatchObject({ filteredData: [faq], error: null })
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toContain('nuevas'))
})

it.each<[string, unknown, string]>([
  ['fails', { ok: false, status: 500, text: async () => '' }, 'HTTP error! status: 500'],
  ['holds none of them', reply([{ titulo: 'Contacto' }]), 'Mostrando páginas estáticas guardadas.'],
])('keeps old pages when the answer %s', async (_, response, error) => {
  await save(49)
  answer.mockResolvedValue(response)
  expect((await load()).current).toMatchObject({ filteredData: [terms], error })
})

it('ignores a broken entry, and can try again after a failure', async () => {
  await AsyncStorage.setItem(KEY, '{"data":[],"timestamp":"ayer"}')
  answer.mockRejectedValueOnce(new TypeError('Network request failed')).mockResolvedValueOnce(reply([faq]))
  const result = await load()
  expect(result.current).toMatchObject({ filteredData: [], error: 'Network request failed' })
  expect(await AsyncStorage.getItem(KEY)).toBeNull()

  act(() => result.current.reload())
  await waitFor(() => expect(result.current).toMatchObject({ filteredData: [faq], loading: false, error: null }))
})
