import AsyncStorage from '@react-native-async-storage/async-storage'
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client'
import { makeNota } from '../../../test/makeNota'
import { makeNotaDetail } from '../../../test/makeStory'
import { rememberReading } from '../nota/readNotas'
import { queryClient, QUERY_CACHE_KEY } from './queryClient'
import { createQueryPersistOptions } from './queryPersistence'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)

const HALF_MEGABYTE = 'a'.repeat(500_000)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  queryClient.clear()
  jest.useRealTimers()
})

async function save() {
  const saved = persistQueryClientSave({ queryClient, ...createQueryPersistOptions() })
  await jest.runAllTimersAsync()
  await saved
  const snapshot = JSON.parse((await AsyncStorage.getItem(QUERY_CACHE_KEY)) ?? 'null')
  return snapshot.clientState.queries.map((query: { queryKey: string[] }) => query.queryKey[1]).sort()
}

it('saves articles and content lists that arrived, and nothing else', async () => {
  queryClient.setQueryData(['nota', 'ciclovia'], 'texto')
  queryClient.setQueryData(['content-list', 'portada'], [])
  queryClient.setQueryData(['mundial', 'partidos'], [])
  await queryClient
    .fetchQuery({ queryKey: ['nota', 'fallida'], queryFn: () => Promise.reject(new Error('timeout')) })
    .catch(() => undefined)
  await expect(save()).resolves.toEqual(['ciclovia', 'portada'])
})

it('drops old articles before the front page when the snapshot grows too large', async () => {
  for (const [minute, key] of [
    ['content-list', 'portada'],
    ['nota', 'primera'],
    ['nota', 'segunda'],
    ['nota', 'tercera'],
  ].entries()) {
    queryClient.setQueryData(key, HALF_MEGABYTE, { updatedAt: minute * 60_000 })
  }
  await expect(save()).resolves.toEqual(['portada', 'tercera'])
})

it('drops one after the other when the device is full', async () => {
  queryClient.setQueryData(['content-list', 'portada'], 'notas')
  queryClient.setQueryData(['nota', 'ciclovia'], 'texto')
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'))
  await expect(save()).resolves.toEqual(['portada'])
})

it('keeps what was there when its refresh fails', async () => {
  const queryKey = ['content-list', 'portada']
  queryClient.setQueryData(queryKey, 'notas de ayer')
  const queryFn = () => Promise.reject(new Error('timeout'))
  await queryClient.fetchQuery({ queryKey, queryFn, staleTime: 0 }).catch(() => undefined)
  await expect(save()).resolves.toEqual(['portada'])

  const { clientState } = JSON.parse((await AsyncStorage.getItem(QUERY_CACHE_KEY))!)
  expect(clientState.queries[0].state).toMatchObject({ data: 'notas de ayer', status: 'success', error: null })
})

it('saves an article once, and finds it by both its addresses at the next start', async () => {
  const nota = makeNotaDetail()
  const path = new URL(nota.url).pathname.replace(/\/$/, '')
  queryClient.setQueryData(['nota', 'id', nota.id], nota)
  queryClient.setQueryData(['nota', 'url', path], nota)
  await expect(save()).resolves.toEqual(['id'])
  queryClient.clear()
  await persistQueryClientRestore({ queryClient, ...createQueryPersistOptions() })
  expect(queryClient.getQueryData(['nota', 'id', nota.id])).toStrictEqual(nota)
  expect(queryClient.getQueryData(['nota', 'url', path])).toStrictEqual(nota)
})

it('keeps what was read last when the snapshot grows too large', async () => {
  const long = (id: string) => ({ ...makeNotaDetail({ id }), subtitulo: 'a'.repeat(600_000) })
  for (const id of ['LEIDA', 'ABIERTA-HOY', 'ADELANTADA']) queryClient.setQueryData(['nota', id], long(id))
  await rememberReading('LEIDA')
  await rememberReading('ABIERTA-HOY')
  await expect(save()).resolves.toEqual(['ABIERTA-HOY', 'LEIDA'])
})

it('restores nothing that a screen could stumble over', async () => {
  const key = ['content-list', 'portada']
  const nota = makeNota()
  queryClient.setQueryData(key, {
    source: { kind: 'collection', id: 'portada' },
    notas: [nota, null, { ...nota, id: {} }, { ...nota, id: 'B', section: 7, credits: 'Elena' }],
    fetchedAt: 5,
  })
  queryClient.setQueryData(['nota', 'id', 'ROTA'], 'texto')
  await save()
  queryClient.clear()
  await persistQueryClientRestore({ queryClient, ...createQueryPersistOptions() })
  expect(queryClient.getQueryCache().getAll()).toHaveLength(1)
  expect(queryClient.getQueryData(key)).toMatchObject({ notas: [nota, { id: 'B', section: '7', credits: [] }] })
})
