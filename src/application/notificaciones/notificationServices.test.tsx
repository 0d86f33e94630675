import AsyncStorage from '@react-native-async-storage/async-storage'
import { act } from '@testing-library/react-native'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { processPendingNavigation } from '@/infrastructure/services/notifications/notificationNavigation'
import { push } from '@/platform/push'
import type { PushNotification, PushTap } from '@/platform/push/types'
import { renderInApp } from '../../../test/renderInApp'
import { modalManager } from '../overlays/modalManager'
import { NotificationServices } from './notificationServices'
import { useNotificationInboxStore } from './useNotificationInboxStore'
import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

jest.mock('@/application/notificaciones/loadPreferenceActions', () => ({
  loadPreferenceActions: async () => jest.requireActual('@/application/notificaciones/preferenceActions'),
}))
jest.mock('@/platform/secureStore', () => ({ secureStore: { getItem: async () => null } }))
jest.mock('@/platform/openUrl', () => ({ links: { createUrl: () => 'ruredezevuv:///' } }))
jest.mock('@/platform/device', () => ({ device: { isPhysical: true } }))
jest.mock('@/platform/push', () => ({
  push: {
    createChannel: async () => {},
    hasPermission: jest.fn(),
    requestPermission: async () => false,
    getToken: jest.fn(),
    subscribe: jest.fn(() => () => {}),
    getLaunchTap: jest.fn(),
    clearLaunchTap: () => {},
  },
}))
for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation()

const request = jest.spyOn(globalThis, 'fetch')
const preferences = useNotificationPreferencesStore
const inbox = () => useNotificationInboxStore.getState().notifications
const settle = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms))

interface Told {
  id?: string
  uid: string
  masterEnabled: boolean
  sections: string[]
}
let told: Told[]
let backend: () => Response
let feed: object[]

const aviso = (data: object, title = 'Deportes', identifier = JSON.stringify(data) + title): PushNotification => ({
  request: { identifier, content: { title, body: 'Gana el equipo local', data: data as Record<string, unknown> } },
})
const tapOn = (notification: PushNotification, isDefaultAction = true): PushTap => ({ notification, isDefaultAction })
const phone = () => jest.mocked(push.subscribe).mock.lastCall![0]
const receive = (notification: PushNotification) => act(async () => phone().onReceived(notification))
/** The phone also tells the listener of the tap that started the app. */
const tellAgain = (launch: PushTap) =>
  jest.mocked(push.subscribe).mockImplementationOnce(({ onTapped }) => {
    onTapped(launch)
    return () => {}
  })
const tap = (notification: PushNotification) => act(async () => phone().onTapped(tapOn(notification)))

async function open(options: Parameters<typeof renderInApp>[1] = {}) {
  const app = renderInApp(<NotificationServices />, { inFrame: true, ...options })
  navigationService.setNavigationRef(app.navigation)
  navigationService.setReady(true)
  processPendingNavigation()
  await settle()
  return app
}

beforeEach(async () => {
  await AsyncStorage.clear()
  preferences.setState(preferences.getInitialState(), true)
  useNotificationInboxStore.setState(useNotificationInboxStore.getInitialState(), true)
  jest.mocked(push.hasPermission).mockResolvedValue(true)
  jest.mocked(push.getToken).mockResolvedValue('token-1')
  jest.mocked(push.getLaunchTap).mockReturnValue(null)
  told = []
  feed = []
  backend = () => Response.json({ ok: true })
  request.mockImplementation(async (_, init) => {
    if (init?.method !== 'POST') return Response.json({ Notificaciones: feed })
    told.push(JSON.parse(String(init.body)))
    return backend()
  })
})

describe('who is notified', () => {
  it('starts by itself with the first token, and never again against the reader', async () => {
    await open()
    expect(preferences.getState()).toMatchObject({ masterEnabled: true, loading: false, pushToken: 'token-1' })
    expect(told).toEqual([expect.objectContaining({ id: 'token-1', uid: 'ppid-1', masterEnabled: true, sections: [] })])

    await act(() => preferences.getState().setMasterEnabled(false))
    expect(told.at(-1)).toMatchObject({ id: 'token-1', masterEnabled: false })
    told = []
    // As after a new start, and after the phone has exchanged its token.
    preferences.setState({ loading: true })
    jest.mocked(push.getToken).mockResolvedValue('token-2')
    await open()
    expect(preferences.getState()).toMatchObject({ masterEnabled: false, loading: false })
    expect(told.at(-1)).toMatchObject({ id: 'token-2', masterEnabled: false })
  })

  it('leaves everything as it is when the reader refuses', async () => {
    jest.mocked(push.hasPermission).mockResolvedValue(false)
    await open()
    await act(() => preferences.getState().setMasterEnabled(true))
    expect(preferences.getState()).toMatchObject({ masterEnabled: false, loading: false })
    expect(told).toEqual([])
  })

  it('brings each reader their own choice', async () => {
    await open({ user: { id: 'socia' } })
    preferences.setState({ sectionPreferences: { deportes: false, mundo: true } })
    await act(() => preferences.getState().savePreferences())
    expect(told.at(-1)).toMatchObject({ uid: 'socia', sections: ['mundo'] })

    await open({ user: { id: 'socio' } })
    await act(() => preferences.getState().setMasterEnabled(false))
    await open({ user: { id: 'socia' } })
    expect(preferences.getState()).toMatchObject({
      masterEnabled: true,
      sectionPreferences: { deportes: false, mundo: true },
    })
    expect(told.at(-1)).toMatchObject({ uid: 'socia', masterEnabled: true, sections: ['mundo'] })
  })

  it.each([
    ['keeps the "off" of the next reader', 'socio', false],
    ['goes on with a stranger who has just logged in', 'nueva', true],
  ])('when the phone is slow to switch on, %s', async (_, next, isOn) => {
    await open({ user: { id: 'socio' } })
    await act(() => preferences.getState().setMasterEnabled(false))
    await open({ user: { id: 'ppid-1', tipoUsuario: 'anonimo' } })
    let arrive = (_: string) => {}
    jest.mocked(push.getToken).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    const late = preferences.getState().setMasterEnabled(true)
    await settle()
    await open({ user: { id: next } })
    arrive('token-1')
    await act(() => late)
    expect(preferences.getState().masterEnabled).toBe(isOn)
  })

  it('tells the back end in the end', async () => {
    const { setOnline } = await open()
    backend = () => new Response('', { status: 400 })
    preferences.setState({ sectionPreferences: { economia: true, mundo: false } })
    let answer = {}
    await act(async () => (answer = await preferences.getState().savePreferences()))
    expect(answer).toEqual({ success: true, message: 'Preferencias guardadas correctamente' })

    backend = () => Response.json({ ok: true })
    told = []
    setOnline(false)
    setOnline(true)
    await settle()
    setOnline(false)
    setOnline(true)
    await settle()
    expect(told).toEqual([expect.objectContaining({ masterEnabled: true, sections: ['cartera'] })])
  })
})

describe('a notification that arrives', () => {
  it.each([
    [{ section: 'Deportes' }, 'Última hora', false],
    [{}, 'DEPORTES', false],
    [{}, 'Ciencia & Salud', false],
    [{ section: 'mundo', opinion: 'True ' }, 'Mundo', false],
    [{ section: 'mundo' }, 'Mundo', true],
    [{}, '', true],
  ])('with %j and the title "%s" is filed: %s', async (data, title, isFiled) => {
    await open()
    preferences.setState({
      sectionPreferences: { deportes: false, 'ciencia-y-salud': false, opinion: false, mundo: true, '': false },
    })
    await receive(aviso({ id: 7, ...data }, title))
    expect(inbox()).toHaveLength(isFiled ? 1 : 0)
  })
})

describe('a tap', () => {
  it('opens the article on top of the one being read, and files it once', async () => {
    const { place, navigation } = await open()
    await receive(aviso({ id: 123 }))
    await tap(aviso({ id: 123 }))
    expect(place()).toEqual({ name: 'NotaA', params: { id: '123', fromNotification: true } })
    expect(inbox()).toHaveLength(1)

    await tap(aviso({ id: 'COLUMNA', opinion: 'TRUE ' }))
    expect(place().name).toBe('NoteOpinionScreen')
    await tap(aviso({ id: '456' }))
    await tap(aviso({ id: '789' }))
    act(() => navigation.goBack())
    expect(place().params).toMatchObject({ id: '456' })
  })

  it.each([
    [60_000, 'NotaA'],
    [91_000, 'Home'],
  ])('without a connection waits for it: after %d ms the reader is at %s', async (ms, name) => {
    const { place, setOnline } = await open()
    setOnline(false)
    await tap(aviso({ id: `sin-red-${ms}` }))
    expect(place().name).toBe('Home')
    await settle(ms)
    setOnline(true)
    await settle()
    expect(place().name).toBe(name)
  })

  it('that started the app opens its article once', async () => {
    const launch = tapOn(aviso({ id: 'ARRANQUE' }))
    jest.mocked(push.getLaunchTap).mockReturnValue(launch)
    const { place, navigation } = await open()
    await tap(launch.notification)
    expect(place().params).toMatchObject({ id: 'ARRANQUE' })
    expect(inbox()).toHaveLength(1)
    expect(navigation.getRootState()?.routes).toHaveLength(2)
  })

  it('that Android repeats when it starts the app again opens nothing', async () => {
    const launch = tapOn(aviso({ id: 'DE-AYER' }))
    jest.mocked(push.getLaunchTap).mockReturnValue(launch)
    await open()
    await tap(aviso({ id: 'OTRA' }))
    tellAgain(launch)
    const { place } = await open()
    expect(place().name).toBe('Home')
  })

  it.each([
    ['article', { id: 'SIGUE' }, 1],
    ['time', { id: 'EN-VIVO' }, 2],
  ])(
    'that starts the app opens a notification that shares its tag with the last one, but not its %s',
    async (_, data, date) => {
      const first = { ...aviso({ id: 'EN-VIVO' }, 'En vivo', 'etiqueta'), date: 1 }
      jest.mocked(push.getLaunchTap).mockReturnValue(tapOn(first))
      await open()
      jest.mocked(push.getLaunchTap).mockReturnValue(tapOn({ ...aviso(data, 'En vivo', 'etiqueta'), date }))
      const { place } = await open()
      expect(place().params).toMatchObject(data)
    },
  )

  it.each([
    ['on one of its buttons', { id: 'BOTON' }, false],
    ['that leads nowhere', { section: 'deportes' }, true],
  ])('%s only starts the app', async (_, data, isDefaultAction) => {
    const launch = tapOn(aviso(data), isDefaultAction)
    jest.mocked(push.getLaunchTap).mockReturnValue(launch)
    tellAgain(launch)
    const { place } = await open()
    expect(place().name).toBe('Home')
    expect(inbox()).toEqual([])
  })

  it.each([
    ['https://otro.test/nota', true],
    ['https://puebla.trevandal.test/nota', true],
    ['javascript:alert(1)', false],
    ['intent://otro#Intent;end', false],
  ])('asks before it leaves for %s: %s', async (url, isAsked) => {
    const { place } = await open()
    await tap(aviso({ id: '1', url }))
    expect(modalManager.getSnapshot().prompts).toHaveLength(isAsked ? 1 : 0)
    expect(place().name).toBe('Home')
  })
})

describe('the feed', () => {
  const seconds = () => Math.floor(Date.now() / 1000)
  const entry = (idarticulo: string, more: object = {}) => ({
    title: 'Deportes',
    content: `Nota ${idarticulo}`,
    idarticulo,
    timestamp: seconds() - 3600,
    url: '',
    suscriptores: 120,
    ...more,
  })
  const next = () => settle(5 * 60_000)
  const ids = () => inbox().map(({ noteId }) => noteId)

  it('brings what is usable, newest first, and each only once', async () => {
    feed = [
      entry('vieja', { timestamp: seconds() - 8 * 86_400 }),
      entry('uno'),
      entry('uno'),
      entry('dos', { timestamp: seconds() - 60 }),
      entry('prueba', { suscriptores: 4 }),
      entry('texto', { suscriptores: '7' }),
      entry('sin-fecha', { timestamp: undefined }),
    ]
    await open()
    expect(ids()).toEqual(['dos', 'uno'])
    await next()
    expect(ids()).toEqual(['dos', 'uno'])
  })

  it('brings back nothing that the reader has deleted or read', async () => {
    feed = [entry('leida'), entry('borrada')]
    await open()
    const { markAsRead, deleteNotification } = useNotificationInboxStore.getState()
    act(() => {
      markAsRead(inbox()[0]!.id)
      deleteNotification(inbox()[1]!.id)
    })
    feed = [entry('leida', { content: 'Corregida', timestamp: seconds() }), entry('borrada', { timestamp: seconds() })]
    await next()
    expect(inbox()).toMatchObject([
      { noteId: 'leida', body: 'Corregida', read: true },
      { noteId: 'leida', read: true },
    ])
  })

  it('keeps to the sections that the reader wants', async () => {
    await open()
    feed = [entry('gol'), entry('mural', { title: 'Cultura' })]
    preferences.setState({ sectionPreferences: { deportes: false, cultura: false } })
    await next()
    expect(ids()).toEqual([])
    preferences.setState({ sectionPreferences: { deportes: false, cultura: true } })
    await next()
    expect(ids()).toEqual(['mural'])
  })

  it('changes nothing when it fails', async () => {
    feed = [entry('uno')]
    await open()
    request.mockImplementation(async () => new Response('<p>Acepta las condiciones</p>'))
    await next()
    request.mockImplementation(async () => Response.json({ Notificaciones: 'ninguna' }))
    await next()
    expect(ids()).toEqual(['uno'])
  })
})
