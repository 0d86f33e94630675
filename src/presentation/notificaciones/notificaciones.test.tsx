import { act, fireEvent, screen } from '@testing-library/react-native'
import { useNavigationStore } from '@/application/layout/useNavigationStore'
import { getNotifiableSections } from '@/application/notificaciones/notifiableSections'
import { useNotificationInboxStore } from '@/application/notificaciones/useNotificationInboxStore'
import { useNotificationPreferencesStore } from '@/application/notificaciones/useNotificationPreferencesStore'
import type { SectionNavigation } from '@/domain/entities/menu'
import type { NotificationInboxItem } from '@/domain/entities/notificacion'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { dialog } from '@/platform/dialog'
import { renderInApp } from '../../../test/renderInApp'
import { NotificationModal } from './NotificationModal'
import NotificationPreferencesScreen from './NotificationPreferencesScreen'
import NotificationScreen from './NotificationScreen'
import { timeAgo } from './timeAgo'

jest.mock('@/platform/push', () => ({ push: {} }))
jest.mock('@/application/notificaciones/loadPreferenceActions', () => ({
  loadPreferenceActions: async () => jest.requireActual('@/application/notificaciones/preferenceActions'),
}))
jest.mock('@/platform/secureStore', () => ({ secureStore: { getItem: async () => null } }))
for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const inbox = () => useNotificationInboxStore.getState()
const preferences = () => useNotificationPreferencesStore.getState().sectionPreferences
const ago = (ms: number) => new Date(Date.now() - ms).toISOString()
const settle = () => act(() => jest.advanceTimersByTimeAsync(300))

/** An inbox with this many items, of which the named ones are unread. */
function fill(count: number, unread: number[]) {
  const notifications = Array.from({ length: count }, (_, i): NotificationInboxItem => {
    const noteId = `NOTA${i}`
    const data = { id: '', noteId }
    return {
      id: `n${i}`,
      title: `Aviso ${i}`,
      body: '',
      data,
      noteId,
      receivedAt: ago(i * HOUR),
      read: true,
      source: 'push',
    }
  })
  unread.forEach((i) => (notifications[i]!.read = false))
  useNotificationInboxStore.setState({ notifications, readNoteIds: {}, deletedNoteIds: {}, storageHealthy: true })
}

it.each([
  [59 * MINUTE, 'Hace 59 min'],
  [HOUR, 'Hace 1h'],
  [24 * HOUR - 1, 'Hace 23h'],
  [6 * 24 * HOUR, 'Hace 6d'],
  [-MINUTE, 'Hace 0 min'],
])('calls %d ms ago "%s"', (ms, text) => expect(timeAgo(ago(ms))).toBe(text))

it('goes on counting on a screen that stays open', () => {
  fill(1, [])
  renderInApp(NotificationScreen, { name: 'NotificationScreen' })
  expect(screen.getByText('Hace 0 min')).toBeOnTheScreen()
  act(() => jest.advanceTimersByTime(12 * MINUTE))
  expect(screen.getByText('Hace 12 min')).toBeOnTheScreen()
})

it('shows the five latest under the bell, and opens the article of one', async () => {
  fill(12, [0, 2, 4, 8, 9])
  const onClose = jest.fn()
  const { navigation, place } = renderInApp(<NotificationModal visible onClose={onClose} />, { inFrame: true })
  navigationService.setNavigationRef(navigation)
  navigationService.setReady(true)
  expect(screen.getByLabelText('5 sin leer')).toBeOnTheScreen()
  expect(screen.getAllByText(/^Aviso/)).toHaveLength(5)

  fireEvent.press(screen.getByText('Aviso 2'))
  await settle()
  expect(onClose).toHaveBeenCalled()
  expect(place()).toMatchObject({ name: 'NotaA', params: { id: 'NOTA2' } })
  expect(screen.getByLabelText('4 sin leer')).toBeOnTheScreen()
})

it('marks and deletes what the reader selects', async () => {
  fill(4, [0, 1])
  renderInApp(NotificationScreen, { name: 'NotificationScreen' })
  const press = (name: string) => fireEvent.press(screen.getByText(name))
  fireEvent(screen.getByText('Aviso 1'), 'longPress')
  press('Aviso 2')
  fireEvent(screen.getByText('Aviso 3'), 'longPress')
  expect(screen.getByText('1 seleccionada')).toBeOnTheScreen()
  press('Aviso 3')
  expect(screen.getByText('Regresar')).toBeOnTheScreen()

  fireEvent(screen.getByText('Aviso 1'), 'longPress')
  press('Aviso 2')
  press('Borrar')
  expect(inbox().notifications.map(({ id }) => id)).toEqual(['n0', 'n3'])
  expect(Object.keys(inbox().deletedNoteIds)).toEqual(['NOTA1', 'NOTA2'])

  press('Marcar todas como leídas')
  expect(screen.queryByText('Marcar todas como leídas')).toBeNull()
})

describe('the choice among sections', () => {
  const item = (label: string, url: string) => ({ id: label, label, url })
  const MENU = [item('Nación', '/nacion'), item('Fotos', '/fotos'), item('Ciencia & Salud', '/ciencia-y-salud')]
  const alert = jest.spyOn(dialog, 'alert').mockImplementation()

  const open = async (secciones: SectionNavigation['secciones'], masterEnabled = true) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('', { status: 500 }))
    const navData = secciones.length ? ({ secciones } as SectionNavigation) : null
    useNavigationStore.setState({ navData, lastFetched: Date.now() })
    useNotificationPreferencesStore.setState({
      loading: false,
      masterEnabled,
      sectionPreferences: { autopistas: false, nacion: false },
    })
    renderInApp(NotificationPreferencesScreen, { name: 'NotificationPreferencesScreen' })
    await settle()
  }
  const toggle = (name: string) => fireEvent.press(screen.getByRole('switch', { name }))

  it('follows the menu, and is kept while the back end is out of reach', async () => {
    await open(MENU)
    expect(preferences()).toEqual({ nacion: false, 'ciencia-y-salud': true })
    toggle('NACIÓN')
    toggle('CIENCIA & SALUD')

    fireEvent.press(screen.getByText('GUARDAR PREFERENCIAS'))
    const [, , buttons] = alert.mock.lastCall!
    await act(async () => buttons!.at(-1)!.onPress!())
    await settle()
    expect(alert).toHaveBeenLastCalledWith('Guardado Exitoso', '✅ Notificaciones activadas\n\n1 sección activa')
  })

  it('forgets no muted section while there is no menu', async () => {
    await open([])
    expect(screen.getAllByRole('switch')).toHaveLength(10)
    expect(preferences()).toEqual({ autopistas: false, nacion: false })
  })

  it('rests while notifications are off', async () => {
    await open(MENU, false)
    toggle('NACIÓN')
    expect(preferences()).toMatchObject({ nacion: false })
    expect(screen.getByText(/Tus notificaciones están desactivadas/)).toBeOnTheScreen()
  })

  it('offers nothing for a menu without news', () => {
    expect(getNotifiableSections([item('Club El Trevandal', '/'), item('Ver', '/videos/')])).toEqual([])
  })
})
