import AsyncStorage from '@react-native-async-storage/async-storage'
import { focusManager } from '@tanstack/react-query'
import { renderHook, waitFor } from '@testing-library/react-native'
import { makeElemento, makeNota } from '../../../test/makeNota'
import { useCachedContentLists, useCollectionContentList, useSectionContentList } from './contentLists'
import { buildPersistQueryMeta, queryClient, QUERY_CACHE_BUSTER, QUERY_CACHE_KEY } from './queryClient'
import { QueryProvider } from './QueryProvider'

const MINUTE = 60_000
const request = jest.spyOn(globalThis, 'fetch')
for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()

beforeEach(async () => {
  jest.useFakeTimers()
  request.mockReset().mockImplementation(async () => Response.json({ content_elements: [makeElemento()] }))
  await AsyncStorage.clear()
})
afterEach(() => queryClient.clear())

const usePortada = () => useCollectionContentList('PORTADA')
const render = <T,>(hook: () => T) => renderHook(hook, { wrapper: QueryProvider })

async function leaveSnapshot({ buster = QUERY_CACHE_BUSTER, savedAgo = 0, fetchedAgo = 0 }) {
  const source = { kind: 'collection', id: 'PORTADA' }
  const data = { source, notas: [makeNota({ headline: 'Guardada' })], fetchedAt: Date.now() - fetchedAgo }
  const queryKey = ['content-list', 'collection', 'PORTADA']
  const query = {
    queryKey,
    queryHash: JSON.stringify(queryKey),
    meta: buildPersistQueryMeta('content-list'),
    state: { data, dataUpdatedAt: Date.now() - fetchedAgo, status: 'success' },
  }
  const clientState = { queries: [query], mutations: [] }
  await AsyncStorage.setItem(QUERY_CACHE_KEY, JSON.stringify({ buster, timestamp: Date.now() - savedAgo, clientState }))
}

it('shows the list of the last visit without a request while it is fresh', async () => {
  await leaveSnapshot({ fetchedAgo: 29 * MINUTE })
  const { result } = render(usePortada)
  await waitFor(() => expect(result.current.data?.notas[0]?.headline).toBe('Guardada'))
  expect(request).not.toHaveBeenCalled()
})

it('keeps a stale list when the refresh fails', async () => {
  await leaveSnapshot({ fetchedAgo: 31 * MINUTE })
  request.mockResolvedValue(new Response('', { status: 404 }))
  const { result } = render(usePortada)
  await waitFor(() => expect(result.current.error).toBeTruthy())
  expect(result.current.data?.notas[0]?.headline).toBe('Guardada')
})

it.each([
  ['a snapshot of yesterday', () => leaveSnapshot({ savedAgo: 25 * 60 * MINUTE })],
  ['a snapshot of another version', () => leaveSnapshot({ buster: 'other' })],
  ['an unreadable snapshot', () => AsyncStorage.setItem(QUERY_CACHE_KEY, '{')],
  [
    'a snapshot that a full device cannot remove',
    async () => {
      await leaveSnapshot({ savedAgo: 25 * 60 * MINUTE })
      for (const remove of [AsyncStorage.removeItem, AsyncStorage.multiRemove]) {
        jest.mocked(remove).mockRejectedValueOnce(new Error('database or disk is full'))
      }
    },
  ],
])('fetches afresh in place of %s', async (_name, leave) => {
  await leave()
  const { result } = render(usePortada)
  await waitFor(() => expect(result.current.data?.notas).toEqual([makeNota()]))
})

it('asks again when the reader comes back to a phone whose clock was set back', async () => {
  const { result } = render(usePortada)
  await waitFor(() => expect(result.current.data).toBeTruthy())
  jest.setSystemTime(Date.now() - 60 * MINUTE)
  for (const isFocused of [false, true]) focusManager.setFocused(isFocused)
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))
})

it('keeps unchanged notes as they are when a new one comes on top', async () => {
  const { result } = render(usePortada)
  await waitFor(() => expect(result.current.data).toBeTruthy())
  const [before] = result.current.data!.notas

  request.mockResolvedValue(Response.json([makeElemento({ _id: 'NUEVA' }), makeElemento()]))
  void result.current.refetch()
  await waitFor(() => expect(result.current.data?.notas[0]?.id).toBe('NUEVA'))
  expect(result.current.data?.notas[1]).toBe(before)
})

it('finds the lists that other screens fetched', async () => {
  const { result } = render(() => {
    useSectionContentList('/deportes/')
    useSectionContentList('/')
    return { sections: useCachedContentLists('section'), collections: useCachedContentLists('collection') }
  })
  await waitFor(() =>
    expect(result.current.sections).toMatchObject([{ source: { kind: 'section', slug: 'deportes' } }]),
  )
  expect(result.current.collections).toEqual([])
  expect(request).toHaveBeenCalledTimes(1)
})
