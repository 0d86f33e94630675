import { act, fireEvent, screen } from '@testing-library/react-native'
import type { SectionNavigation } from '@/domain/entities/menu'
import { useNavigationStore } from '@/application/layout/useNavigationStore'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { renderInApp } from '../../../../test/renderInApp'
import { Sidebar } from './Sidebar'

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

let app: ReturnType<typeof renderInApp>

beforeEach(async () => {
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'))
  jest.spyOn(console, 'error').mockImplementation(() => {})
  useSidebarStore.setState(useSidebarStore.getInitialState(), true)
  useNavigationStore.setState({ navData: MENUS, lastFetched: Date.now() })
  app = renderInApp(<Sidebar />, { inFrame: true })
  await wait(500)
  act(() => useSidebarStore.getState().toggle())
  await wait(500)
})

it('leads to a section at once, and to a special screen after its group has gone', async () => {
  press('SECCIONES')
  expect(screen.queryByText('SERVICIOS')).toBeNull()
  press('Deportes')
  await wait(0)
  expect(app.place()).toEqual({ name: 'Seccion', params: { section: 'deportes' } })
  expect(isOpen()).toBe(false)

  await wait(500)
  act(() => useSidebarStore.getState().toggle())
  press('EL TREVANDAL')
  expect(screen.queryByText('Hemeroteca')).toBeNull()
  press('Kestramo')
  await wait(90)
  expect(isOpen()).toBe(true)
  await wait(20)
  expect(app.place().name).toBe('Kestramo')
  expect(isOpen()).toBe(false)
})

it('closes once after a burst of moves', async () => {
  for (const section of ['cultura', 'mundo', 'nacion']) {
    act(() => app.navigation.navigate('Seccion', { section }))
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
  act(() => useNavigationStore.setState({ navData: null, lastFetched: 0 }))
  await wait(500)
  jest.mocked(fetch).mockClear()
  act(toggle)
  await wait(500)
  expect(fetch).toHaveBeenCalledTimes(6)
})
