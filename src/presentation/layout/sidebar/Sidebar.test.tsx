import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { SectionNavigation } from '@/domain/entities/menu'
import { ModalManagerProvider } from '@/application/overlays/ModalManagerProvider'
import { UserProvider } from '@/application/cuenta/UserProvider'
import { useNavigationStore } from '@/application/layout/useNavigationStore'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { Sidebar } from './Sidebar'

const mockNavigation = { navigate: jest.fn(), addListener: jest.fn() }
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}))

jest.mock('@/platform/webView', () => ({ WebView: () => null }))

const item = (label: string) => ({ id: label, label, url: `/${label.toLowerCase()}/` })
const MENUS: SectionNavigation = {
  secciones: [item('Deportes')],
  ruRedezevuv: [item('Kestramo'), item('Hemeroteca')],
  locales: [],
  nuestrosSitios: [],
  multimedia: [],
  servicios: [],
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const isOpen = () => useSidebarStore.getState().isOpen
const press = (name: string) => fireEvent.press(screen.getByText(name))

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  mockNavigation.addListener.mockReturnValue(() => {})
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'))
  jest.spyOn(console, 'error').mockImplementation(() => {})
  useSidebarStore.setState(useSidebarStore.getInitialState(), true)
  useNavigationStore.setState({ navData: MENUS, lastFetched: Date.now() })
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <UserProvider>
        <ModalManagerProvider>
          <Sidebar />
        </ModalManagerProvider>
      </UserProvider>
    </SafeAreaInsetsContext>,
  )
  await wait(500)
  act(() => useSidebarStore.getState().toggle())
  await wait(500)
})
afterEach(() => jest.useRealTimers())

it('leads to a section at once, and to a special screen after its group has gone', async () => {
  press('SECCIONES')
  expect(screen.queryByText('SERVICIOS')).toBeNull()
  press('Deportes')
  await wait(0)
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('Seccion', { section: 'deportes' }, { pop: true })
  expect(isOpen()).toBe(false)

  await wait(500)
  act(() => useSidebarStore.getState().toggle())
  press('EL TREVANDAL')
  expect(screen.queryByText('Hemeroteca')).toBeNull()
  press('Kestramo')
  await wait(90)
  expect(isOpen()).toBe(true)
  await wait(20)
  expect(mockNavigation.navigate).toHaveBeenLastCalledWith('Kestramo', undefined, { pop: true })
  expect(isOpen()).toBe(false)
})

it('closes once after a burst of moves', async () => {
  const moved = mockNavigation.addListener.mock.lastCall![1]
  for (let i = 0; i < 3; i++) {
    moved()
    await wait(50)
  }
  await wait(90)
  expect(isOpen()).toBe(true)
  await wait(20)
  expect(isOpen()).toBe(false)
})

it('stays in sight until it has moved away, and closes again when the menu button is pressed meanwhile', async () => {
  const { toggle } = useSidebarStore.getState()
  act(toggle)
  act(toggle)
  expect(isOpen()).toBe(false)
  await wait(500)
  expect(useSidebarStore.getState().isShown).toBe(false)
})

it('takes news of the menus when a group grows or shrinks', () => {
  press('SECCIONES')
  act(() => useNavigationStore.setState({ navData: { ...MENUS, secciones: [item('Cultura')] } }))
  expect(screen.getByText('Deportes')).toBeOnTheScreen()
  act(() => useNavigationStore.setState({ navData: { ...MENUS, secciones: [item('Cultura'), item('Mundo')] } }))
  expect(screen.getByText('Cultura')).toBeOnTheScreen()
})

it('asks again for menus that never came, each time it opens', async () => {
  const { toggle } = useSidebarStore.getState()
  act(toggle)
  await wait(500)
  act(() => useNavigationStore.setState({ navData: null, lastFetched: null }))
  await wait(500)
  jest.mocked(fetch).mockClear()
  act(toggle)
  await wait(500)
  expect(fetch).toHaveBeenCalledTimes(6)
})
