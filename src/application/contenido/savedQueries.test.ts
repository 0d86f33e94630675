import AsyncStorage from '@react-native-async-storage/async-storage'
import { announceReaderChange } from '../cuenta/readerChange'
import { queryClient, QUERY_CACHE_KEY } from './queryClient'
import { saveQueries } from './savedQueries'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

beforeAll(() => jest.useFakeTimers())

it("takes a reader's articles off the device as soon as they log out, and leaves the front page there", async () => {
  const saved = async () => {
    const { clientState } = JSON.parse((await AsyncStorage.getItem(QUERY_CACHE_KEY))!)
    return clientState.queries.map(({ queryKey }: { queryKey: string[] }) => queryKey[1])
  }
  saveQueries()
  queryClient.setQueryData(['content-list', 'portada'], 'notas')
  queryClient.setQueryData(['nota', 'leida'], 'texto')
  await jest.advanceTimersByTimeAsync(5000)
  expect(await saved()).toEqual(['portada', 'leida'])

  // The next snapshot is already on its way.
  queryClient.setQueryData(['nota', 'otra'], 'texto')
  announceReaderChange()
  await jest.advanceTimersByTimeAsync(0)
  expect(await saved()).toEqual(['portada'])
  await jest.advanceTimersByTimeAsync(600)
  expect(await saved()).toEqual(['portada'])
})

it("never puts the last reader's copy back where the next one has the same article", async () => {
  const stop = saveQueries()
  queryClient.setQueryData(['nota', 'abierta'], 'para la socia')
  await jest.advanceTimersByTimeAsync(10_000)
  // The next snapshot is already on its way.
  queryClient.setQueryData(['nota', 'otra'], 'texto')
  announceReaderChange()
  queryClient.setQueryData(['nota', 'abierta'], 'para todos')
  for (let i = 0; i < 50; i++) {
    await jest.advanceTimersByTimeAsync(100)
    expect(await AsyncStorage.getItem(QUERY_CACHE_KEY)).not.toContain('para la socia')
  }
  stop()
})
