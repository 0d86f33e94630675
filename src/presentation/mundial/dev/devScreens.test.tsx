import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderInApp } from '../../../../test/renderInApp'
import { useQuinielaStore } from '@/application/mundial/quiniela/useQuinielaStore'
import { useMundialLiveStore as store } from '@/application/mundial/useMundialLiveStore'
import MundialHoyDevScreen from './MundialHoyDevScreen'
import MundialMatchCenterDevScreen from './MundialMatchCenterDevScreen'
import MundialQuinielaDevScreen from './MundialQuinielaDevScreen'

jest.mock('@shopify/flash-list', () => jest.requireActual('../../../../test/flashList'))
const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ items: [] }))

it('draws every section of the match centre without the service', () => {
  renderInApp(MundialMatchCenterDevScreen)
  for (const [tab, text] of [
    ['Eventos', 'Asistencia: L. Alderete'],
    ['Alineaciones', '4-4-2'],
    ['Stats', 'Atajadas'],
  ] as const) {
    fireEvent.press(screen.getByText(tab))
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
})

it('fills the matches of today, and takes them along when it closes', async () => {
  const { navigation } = renderInApp(MundialHoyDevScreen, { name: 'MundialHub' })
  await act(() => jest.advanceTimersByTimeAsync(100))
  const counts = () => {
    const { liveFixtures, todayFixtures, nextFixtures } = store.getState()
    return [liveFixtures, todayFixtures, nextFixtures].map(({ length }) => length)
  }
  expect(counts()).toEqual([2, 2, 3])
  act(() => navigation.goBack())
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(counts()).toEqual([0, 0, 0])
  expect(request.mock.calls.filter(([url]) => String(url).includes('/fixtures'))).toEqual([])
})

it('saves fixed picks without the service, and takes them along when it closes', async () => {
  jest.setSystemTime(new Date('2026-06-11T20:10:00Z'))
  renderInApp(MundialQuinielaDevScreen)
  await act(() => jest.advanceTimersByTimeAsync(100))
  fireEvent.press(screen.getByText('Guardar predicciones'))
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.getByText('✏️ Editar predicciones')).toBeOnTheScreen()
  screen.unmount()
  expect(useQuinielaStore.getState()).toMatchObject({ groupPredictions: [], quinielaToken: null })
})
