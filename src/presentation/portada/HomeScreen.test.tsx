import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { focusManager } from '@tanstack/react-query'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { ActiveSectionProvider } from '@/application/layout/ActiveSectionProvider'
import { QueryProvider } from '@/application/contenido/QueryProvider'
import { contentListQueryKeys } from '@/application/contenido/contentLists'
import { queryClient } from '@/application/contenido/queryClient'
import { COLLECTIONS_HOME_ID } from '@/shared/config/collections'
import { makeElemento, makeNota } from '../../../test/makeNota'
import HomeScreen from './HomeScreen'

const Stack = createNativeStackNavigator()
const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()

const notas = (headline: string) =>
  Array.from({ length: 12 }, (_, i) => ({ id: `N${i}`, headline: `${headline} ${i}` }))

function answerWith(headline: string) {
  const elements = notas(headline).map((nota) => makeElemento({ _id: nota.id, headlines_basic: nota.headline }))
  request.mockImplementation(async () => Response.json(elements))
}

async function open() {
  await render(
    <QueryProvider>
      <NavigationContainer>
        <ActiveSectionProvider>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={HomeScreen} />
          </Stack.Navigator>
        </ActiveSectionProvider>
      </NavigationContainer>
    </QueryProvider>,
  )
}

const pullToRefresh = () => act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
const isRefreshing = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing as boolean

beforeEach(() => jest.useFakeTimers())
afterEach(() => queryClient.clear())

function leaveStored() {
  queryClient.setQueryData(contentListQueryKeys.collection(COLLECTIONS_HOME_ID), {
    source: { kind: 'collection', id: COLLECTIONS_HOME_ID },
    notas: notas('Guardada').map(makeNota),
    fetchedAt: Date.now(),
  })
}

it('keeps the stored page when a refresh fails, and shows the new one when it does not', async () => {
  leaveStored()
  request.mockImplementation(async () => new Response('', { status: 404 }))
  await open()
  expect(await screen.findByText('Guardada 0')).toBeOnTheScreen()

  await pullToRefresh()
  expect(await screen.findByText(/última versión guardada/)).toBeOnTheScreen()
  await waitFor(() => expect(isRefreshing()).toBe(false))
  expect(screen.getByText('Guardada 0')).toBeOnTheScreen()

  answerWith('Nueva')
  fireEvent.press(screen.getByText('Reintentar'))
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

it('offers to try again when a first start has nothing to show', async () => {
  request.mockImplementation(async () => new Response('', { status: 404 }))
  await open()
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  const retry = screen.getByText('Ir al inicio')

  answerWith('Nueva')
  fireEvent.press(retry)
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})

it('has the news of the day when the reader comes back the next morning', async () => {
  leaveStored()
  answerWith('Nueva')
  await open()
  expect(await screen.findByText('Guardada 0')).toBeOnTheScreen()

  jest.setSystemTime(Date.now() + 9 * 3_600_000)
  act(() => {
    focusManager.setFocused(false)
    focusManager.setFocused(true)
  })
  expect(await screen.findByText('Nueva 0')).toBeOnTheScreen()
})
