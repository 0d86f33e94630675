import { focusManager } from '@tanstack/react-query'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { contentListQueryKeys } from '@/application/contenido/contentLists'
import { COLLECTIONS_HOME_ID, COLLECTIONS_OPINION_ID } from '@/shared/config/collections'
import { makeElemento, makeNota } from '../../../test/makeNota'
import { placeInWindow } from '../../../test/placeInWindow'
import { renderInApp } from '../../../test/renderInApp'
import HomeScreen from './HomeScreen'

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const notas = (headline: string) =>
  Array.from({ length: 12 }, (_, i) => ({ id: `N${i}`, headline: `${headline} ${i}` }))

function answerWith(headline: string) {
  const elements = notas(headline).map((nota) => makeElemento({ _id: nota.id, headlines_basic: nota.headline }))
  request.mockImplementation(async () => Response.json(elements))
}

const pullToRefresh = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing as boolean

const lastVisit = () => ({
  key: contentListQueryKeys.collection(COLLECTIONS_HOME_ID),
  data: {
    source: { kind: 'collection', id: COLLECTIONS_HOME_ID },
    notas: notas('Guardada').map(makeNota),
    fetchedAt: Date.now(),
  },
})

it('keeps the stored page when a refresh fails, and shows the new one when it does not', async () => {
  request.mockImplementation(async () => new Response('', { status: 404 }))
  renderInApp(HomeScreen, { stored: [lastVisit()] })
  expect(await screen.findByText('Guardada 0')).toBeOnTheScreen()

  await pullToRefresh()
  expect(await screen.findByText(/última versión guardada/)).toBeOnTheScreen()
  await waitFor(() => expect(isRefreshing()).toBe(false))
  expect(screen.getByText('Guardada 0')).toBeOnTheScreen()

  answerWith('Nueva')
  fireEvent.press(screen.getByText('Reintentar'))
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

it('asks for nothing more when the reader pulls again before the answers are there', async () => {
  request.mockImplementation(() => new Promise(() => {}))
  renderInApp(HomeScreen, { stored: [lastVisit()] })
  expect(await screen.findByText('Guardada 0')).toBeOnTheScreen()
  const askedAfterPull = async () => {
    await pullToRefresh()
    await act(() => jest.advanceTimersByTimeAsync(1000))
    return request.mock.calls.length
  }
  expect(await askedAfterPull()).toBe(await askedAfterPull())
})

it('offers to try again when a first start has nothing to show', async () => {
  request.mockImplementation(async () => new Response('', { status: 404 }))
  renderInApp(HomeScreen)
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  const retry = screen.getByText('Ir al inicio')

  answerWith('Nueva')
  fireEvent.press(retry)
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

it.each([
  ['fails', async () => new Response('', { status: 404 })],
  ['is empty', async () => Response.json([])],
])('shows the page as soon as the newspaper has one, when the first answer %s', async (_case, answer) => {
  request.mockImplementation(answer)
  renderInApp(HomeScreen)
  await act(() => jest.advanceTimersByTimeAsync(3000))
  answerWith('Nueva')
  expect(await screen.findByText('Nueva 0', {}, { timeout: 10_000 })).toBeOnTheScreen()
})

it('asks a newspaper that is down ever more slowly, only in front, and at once for who comes back', async () => {
  request.mockImplementation(async () => new Response('', { status: 503 }))
  const { navigation } = renderInApp(HomeScreen)
  const requestsIn = async (minutes: number) => {
    request.mockClear()
    await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
    return request.mock.calls.filter(([url]) => String(url).includes(COLLECTIONS_HOME_ID)).length
  }
  await requestsIn(3)
  // Four attempts a minute.
  expect(await requestsIn(5)).toBeLessThanOrEqual(20)

  act(() => navigation.navigate('SearchScreen'))
  await requestsIn(1)
  expect(await requestsIn(5)).toBe(0)
  answerWith('Nueva')
  act(() => navigation.goBack())
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

it('has the news of the day when the reader comes back the next morning', async () => {
  answerWith('Nueva')
  renderInApp(HomeScreen, { stored: [lastVisit()] })
  expect(await screen.findByText('Guardada 0')).toBeOnTheScreen()

  jest.setSystemTime(Date.now() + 9 * 3_600_000)
  act(() => {
    focusManager.setFocused(false)
    focusManager.setFocused(true)
  })
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

/** The rows come one after the other, each in an idle moment. */
const soon = { timeout: 8000 }

it('goes on without a list that hangs, and makes room for it where the reader is not', async () => {
  answerWith('Nueva')
  let answerOpinion = () => {}
  const opinion = new Promise<Response>((resolve) => {
    answerOpinion = () => resolve(Response.json([makeElemento({ _id: 'COLUMNA' })]))
  })
  const answer = request.getMockImplementation()!
  request.mockImplementation((url) => (String(url).includes(COLLECTIONS_OPINION_ID) ? opinion : answer(url)))
  renderInApp(HomeScreen)
  expect(await screen.findByText('Principales', {}, soon)).toBeOnTheScreen()
  expect(screen.queryByText('Más noticias')).toBeNull()
  expect(await screen.findByText('Más noticias', {}, soon)).toBeOnTheScreen()

  placeInWindow(200, 400)
  await act(async () => answerOpinion())
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.queryByText('Las voces de hoy')).toBeNull()

  placeInWindow(2000, 400)
  expect(await screen.findByText('Las voces de hoy', {}, soon)).toBeOnTheScreen()
  const titles = screen.getAllByRole('heading').map((heading) => heading.props.children)
  expect(titles.indexOf('Las voces de hoy')).toBeLessThan(titles.indexOf('Más noticias'))
})
