import { focusManager } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { Usuario } from '@/domain/entities/usuario'
import { storedSession } from '@/infrastructure/storage/storedSession'
import { makeNotaDetail, makeStory } from '../../../test/makeStory'
import { QueryProvider } from '../contenido/QueryProvider'
import { announceReaderChange } from '../cuenta/readerChange'
import { UserProvider } from '../cuenta/UserProvider'
import { useUserTypeStore } from '../cuenta/useUserTypeStore'
import { queryClient } from '../contenido/queryClient'
import { notaQueryKeys } from './notaQueryKeys'
import { hasNotaDetailCached, hydrateNotaQueryData, prefetchNotaQuery, useNotaQuery } from './useNotaQuery'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const nota = makeNotaDetail()
const path = new URL(nota.url).pathname

beforeEach(() => {
  jest.useFakeTimers()
  request.mockReset().mockImplementation(async () => Response.json([makeStory()]))
})
afterEach(() => queryClient.clear())

const open = (address: Parameters<typeof useNotaQuery>[0]) =>
  renderHook(() => useNotaQuery(address), {
    wrapper: ({ children }) => (
      <QueryProvider>
        <UserProvider>{children}</UserProvider>
      </QueryProvider>
    ),
  })

it('finds an article opened by its path under its id too, without another request', async () => {
  const first = open({ urlPath: path.slice(1) })
  await waitFor(() => expect(first.result.current.data).toEqual(nota))
  const second = open({ id: nota.id })
  await waitFor(() => expect(second.result.current).toMatchObject({ data: nota, loading: false }))
  expect(request).toHaveBeenCalledTimes(1)
})

it('keeps the stored article when its refresh fails', async () => {
  queryClient.setQueryData(notaQueryKeys.id(nota.id), nota, { updatedAt: Date.now() - 6 * 60_000 })
  request.mockResolvedValue(new Response('', { status: 404 }))
  const { result } = open({ id: nota.id })
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 404 }))
  expect(result.current).toMatchObject({ data: nota, loading: false })
})

it.each([
  ['asks for a live article again', 'tiempo', 2],
  ['leaves any other as it is', 'foto', 1],
])('%s when its reader comes back after hours', async (_, subtype, requests) => {
  const entry = { type: 'custom_embed', subtype, embed: { config: { description: 'Sale el tren', timestamp: 0 } } }
  request.mockImplementation(async () => Response.json([makeStory({ content_elements: [entry] })]))
  const { result } = open({ id: nota.id })
  await waitFor(() => expect(result.current.data).not.toBeNull())
  act(() => focusManager.setFocused(false))
  jest.setSystemTime(Date.now() + 3 * 3_600_000)
  await act(async () => focusManager.setFocused(true))
  expect(request).toHaveBeenCalledTimes(requests)
})

it('asks anew when another reader comes: an article may not be the same for both', async () => {
  const { result } = open({ id: nota.id })
  await waitFor(() => expect(result.current.data).toEqual(nota))
  act(() => {
    useUserTypeStore.setState({ usuario: { id: 'otra', ppid: 'ppid-1' } as never })
    announceReaderChange()
  })
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))
  expect(String(request.mock.lastCall![0])).toContain('uid=otra&ppid=ppid-1')
})

it('leaves who logs in the article that they are reading until their own copy is there', async () => {
  const { result } = open({ id: nota.id })
  await waitFor(() => expect(result.current.data).toEqual(nota))
  request.mockRejectedValue(new TypeError('Network request failed'))
  act(() => announceReaderChange(true))
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))
  expect(result.current).toMatchObject({ data: nota, loading: false })
})

it.each([200, 403])('asks again for a member whom the phone remembers late, after an answer %d', async (status) => {
  const socia = { id: 'socia', ppid: 'ppid-2', tipoUsuario: 'registrado' } as Usuario
  const session = jest.spyOn(storedSession, 'read').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000))
    return socia
  })
  request.mockResolvedValueOnce(Response.json([makeStory()], { status }))
  useUserTypeStore.setState({ usuario: null, userType: 'anonimo' })
  const { result } = open({ id: nota.id })
  const readers = () => request.mock.calls.map(([url]) => new URL(String(url)).searchParams.get('uid'))
  await waitFor(() => expect(readers()).toEqual(['anonimo']), { timeout: 2000 })
  await waitFor(() => expect(readers()).toEqual(['anonimo', 'socia']), { timeout: 3000 })
  await waitFor(() => expect(result.current).toMatchObject({ data: nota, error: null }))
  session.mockRestore()
})

it('drops what arrives late for a reader who has gone', async () => {
  const answers: ((response: Response) => void)[] = []
  request.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const { result } = open({ id: nota.id })
  await waitFor(() => expect(answers).toHaveLength(1))
  act(() => announceReaderChange())
  await waitFor(() => expect(answers).toHaveLength(2))
  answers[0]!(Response.json([makeStory()]))
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(result.current).toMatchObject({ data: null, loading: true })
  answers[1]!(Response.json([makeStory()]))
  await waitFor(() => expect(result.current.data).toEqual(nota))
})

it('rests without an address', () => {
  const { result } = open({})
  expect(result.current).toMatchObject({ data: null, loading: false, error: null })
  expect(request).not.toHaveBeenCalled()
})

it('prefetches an article once, and files it under both addresses', async () => {
  await prefetchNotaQuery(queryClient, {})
  expect(request).not.toHaveBeenCalled()
  await prefetchNotaQuery(queryClient, { urlPath: path })
  await prefetchNotaQuery(queryClient, { id: nota.id })
  expect(request).toHaveBeenCalledTimes(1)
  expect(hasNotaDetailCached(queryClient, { urlPath: path })).toBe(true)
  expect(hasNotaDetailCached(queryClient, { id: nota.id })).toBe(true)
  expect(hasNotaDetailCached(queryClient, { id: 'OTRA', urlPath: '/otra' })).toBe(false)
})

it('files an article without an address of its own under the path it was found by', () => {
  hydrateNotaQueryData(queryClient, { ...nota, url: '' }, 'nacion/tren/')
  expect(hasNotaDetailCached(queryClient, { urlPath: '/nacion/tren' })).toBe(true)
})
