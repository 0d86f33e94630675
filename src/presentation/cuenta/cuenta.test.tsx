import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { announceReaderChange } from '@/application/cuenta/readerChange'
import { useUserProfileStore } from '@/application/cuenta/useUserProfileStore'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { modalManager } from '@/application/overlays/modalManager'
import { dialog } from '@/platform/dialog'
import { renderInApp } from '../../../test/renderInApp'
import BorrarCuentaScreen from './BorrarCuentaScreen'
import { ContrasenaScreen } from './ContrasenaScreen'
import CuentaScreen from './CuentaScreen'
import NewslettersScreen from './NewslettersScreen'
import { UserProfile } from './UserProfile'

jest.mock('@/platform/push', () => ({ push: {} }))
jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))
jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: async () => null, setItem: async () => {}, deleteItem: async () => {} },
}))

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()
const alert = jest.spyOn(dialog, 'alert').mockImplementation()

const bodies = (path: string) =>
  request.mock.calls
    .filter(([url]) => String(url).includes(path))
    .map(([, init]) => JSON.parse(String(init?.body ?? 'null')))
/** A service that takes a request and never answers. */
const hang: typeof fetch = (_, init) =>
  new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))))
const settle = () => act(() => jest.advanceTimersByTimeAsync(100))
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}
const prompt = () => modalManager.getSnapshot().prompts[0]
const choose = (label: string) =>
  act(async () =>
    prompt()!
      .actions.find((action) => action.label === label)!
      .perform(),
  )

beforeEach(() => {
  request.mockReset()
  alert.mockClear()
  announceReaderChange()
})

describe('the profile form', () => {
  const PROFILE = { data: { uid: 'u-1', Tel: '55 1234 5678', Ciudad: 'Puebla', edad: '["35 - 44"]', genero_1: ['F'] } }
  let profile: () => Promise<Response>
  const save = async () => {
    await press('Guardar cambios')
    const [, , buttons] = alert.mock.lastCall!
    await act(async () => buttons!.at(-1)!.onPress!())
    await settle()
  }

  beforeEach(() => {
    profile = async () => Response.json(PROFILE)
    request.mockImplementation(async (url) =>
      String(url).includes('/user/get/') ? profile() : Response.json({ code: 1, message: 'Listo' }),
    )
  })

  it('fills what the reader has not touched, and sends the whole', async () => {
    let arrive = (_: Response) => {}
    profile = () => new Promise((resolve) => (arrive = resolve))
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    fireEvent.changeText(screen.getByLabelText('Ciudad'), 'Mérida ')
    await act(async () => arrive(Response.json(PROFILE)))
    await settle()
    expect(screen.getByLabelText('Teléfono')).toHaveProp('value', '55 1234 5678')
    expect(screen.getByRole('radio', { name: 'Femenino' })).toBeChecked()

    await save()
    expect(bodies('/user/update/')).toEqual([
      {
        first_name: 'Julia',
        last_name: 'Cervantes',
        genero: 'F',
        edad: '35-44',
        tel: '55 1234 5678',
        ciudad: 'Mérida',
      },
      { first_name: 'Julia', last_name: 'Cervantes' },
    ])
    expect(alert).toHaveBeenLastCalledWith('✅ Éxito', expect.stringContaining('Ciudad: Mérida'))
  })

  it.each([
    ['does not come', async () => new Response('', { status: 500 })],
    ['is empty', async () => Response.json({ data: {} })],
  ])('writes no first value over a profile that %s', async (_, reply) => {
    profile = reply
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    fireEvent.changeText(screen.getByLabelText('Nombre'), 'Julieta')
    fireEvent.changeText(screen.getByLabelText('Ciudad'), 'Mérida')
    await save()
    expect(bodies('/user/update/')[0]).toEqual({ first_name: 'Julieta', last_name: 'Cervantes', ciudad: 'Mérida' })
    expect(alert.mock.lastCall![1]).toMatch(/Nombre: Julieta Cervantes\nCiudad: Mérida$/)
    expect(useUserTypeStore.getState().usuario).toMatchObject({ nombre: 'Julieta' })
  })

  it('keeps a new name of which only the second request is lost', async () => {
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    fireEvent.changeText(screen.getByLabelText('Nombre'), 'Julieta')
    request.mockResolvedValueOnce(Response.json({ code: 1 })).mockRejectedValueOnce(new TypeError('Failed to fetch'))
    await save()
    expect(bodies('/user/update/')).toHaveLength(2)
    expect(useUserTypeStore.getState().usuario).toMatchObject({ nombre: 'Julieta' })
  })

  it('says nothing of a save to whoever has left meanwhile', async () => {
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    request.mockImplementation(async () => {
      await useUserTypeStore.getState().logout()
      return Response.json({ code: 1 })
    })
    await save()
    expect(bodies('/user/update/')).toHaveLength(1)
    expect(alert).toHaveBeenLastCalledWith('Guardar Cambios', expect.anything(), expect.anything())
  })

  it('keeps what an update leaves out, and forgets all of it with the reader', async () => {
    const store = useUserProfileStore.getState
    await act(async () => {
      await store().loadProfile('u-1')
      await store().updateProfile('u-1', { phone: '5599998888', city: 'Mérida' })
    })
    expect(store().profileData).toEqual({ gender: 'F', age: '35-44', phone: '5599998888', city: 'Mérida' })

    const late = store().loadProfile('u-1')
    announceReaderChange()
    await act(async () => late)
    expect(store().profileData).toBeNull()
  })

  it('does not take a profile from before a save for the newest', async () => {
    const store = useUserProfileStore.getState
    let arrive = (_: Response) => {}
    profile = () => new Promise((resolve) => (arrive = resolve))
    const late = store().loadProfile('u-1')
    await settle()
    const saved = { data: { ...PROFILE.data, Tel: '5599998888' } }
    profile = async () => Response.json(saved)
    await act(() => store().updateProfile('u-1', { phone: '5599998888' }))
    arrive(Response.json(PROFILE))
    await act(() => late)
    expect(store().profileData).toMatchObject({ phone: '5599998888' })
  })

  it.each([
    ['Nombre', 'J', 'El nombre debe tener al menos 2 caracteres'],
    ['Teléfono', '55-1234', 'El número de teléfono debe contener entre 7 y 15 dígitos'],
  ])('refuses "%s" with "%s"', async (field, text, message) => {
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    fireEvent.changeText(screen.getByLabelText(field), text)
    await save()
    expect(alert).toHaveBeenLastCalledWith('❌ Error', message)
  })

  it('does not take the page of a public network for an answer', async () => {
    renderInApp(<UserProfile />, { user: { id: 'u-1' } })
    await settle()
    request.mockImplementation(async () => new Response('<html>Acepta las condiciones'))
    await save()
    expect(alert).toHaveBeenLastCalledWith('❌ Error', 'Respuesta inválida del servidor')
  })
})

it('deletes an account, and says the true reason when it cannot', async () => {
  const { place, navigation } = renderInApp(BorrarCuentaScreen, { name: 'BorrarCuentaScreen', user: {} })
  await press('ELIMINAR CUENTA')
  expect(prompt()).toMatchObject({ title: 'Datos incompletos' })

  fireEvent.changeText(screen.getByLabelText('Correo electrónico'), 'julia@correo.mx')
  fireEvent.changeText(screen.getByLabelText('Contraseña'), 'clave1234')
  request.mockRejectedValue(new TypeError('Network request failed'))
  await press('ELIMINAR CUENTA')
  expect(prompt()).toMatchObject({ message: 'Error de conexión. Verifica tu internet e intenta nuevamente.' })
  expect(screen.getByLabelText('Contraseña')).toHaveProp('value', 'clave1234')

  request.mockImplementation(async () => Response.json({ code: 1 }))
  await press('ELIMINAR CUENTA')
  expect(useUserTypeStore.getState().userType).toBe('anonimo')
  await choose('Aceptar')
  expect(place().name).toBe('Home')
  expect(navigation.getRootState()?.routes).toHaveLength(1)
})

it('lets a link to a new password be asked for again when the service never answers', async () => {
  renderInApp(<ContrasenaScreen />, { user: {} })
  request.mockImplementation(hang)
  await press('Enviar Enlace de Recuperación')
  expect(screen.getByRole('button', { name: 'Enviar Enlace de Recuperación' })).toBeDisabled()
  await act(() => jest.advanceTimersByTimeAsync(30_000))
  expect(prompt()).toMatchObject({ message: 'Error de conexión. Verifica tu internet e intenta nuevamente.' })
  expect(screen.getByRole('button', { name: 'Enviar Enlace de Recuperación' })).toBeEnabled()
})

it('keeps the open panel when the reader leaves', async () => {
  request.mockImplementation(async () => Response.json({}))
  renderInApp(CuentaScreen, { name: 'MiCuenta', user: {} })
  expect(screen.getByText('Julia Cervantes')).toBeOnTheScreen()
  await press('Mi perfil')
  await press('CERRAR SESIÓN')
  await choose('Cerrar sesión')
  await settle()
  expect(screen.getByText('¡Bienvenido a El Trevandal!')).toBeOnTheScreen()
  await press('Regresar')
  expect(screen.getByText('Invitado')).toBeOnTheScreen()
})

describe('the newsletters', () => {
  const NEWSLETTERS = [
    { id: '11', uid: 'nl-1', name: 'La mañana', frecuency: 'DIA' },
    { id: '12', uid: 'nl-2', name: 'Sobremesa', frecuency: 'QUINCENAL' },
    { id: '13', name: 'Sin código' },
  ]
  const open = async () => {
    renderInApp(NewslettersScreen, { name: 'NewslettersScreen', user: { email: 'julia+1@correo.mx' } })
    await waitFor(() => expect(screen.getByText('La mañana')).toBeOnTheScreen())
  }
  const toggle = async (name: string) => {
    fireEvent.press(screen.getByRole('switch', { name }))
    await settle()
  }

  it('shows what the reader takes, and takes a failed change back', async () => {
    let refusals = 1
    const subscribe = jest.fn(async () => new Response('', { status: 200 }))
    request.mockImplementation(async (url) => {
      const address = String(url)
      if (address.endsWith('/authenticate')) return Response.json({ accessToken: 'crm' })
      // A token that the service no longer takes is exchanged once.
      if (address.endsWith('/Newsletters')) {
        return refusals-- > 0 ? new Response('', { status: 401 }) : Response.json(NEWSLETTERS)
      }
      if (address.endsWith('/email/julia%2B1%40correo.mx')) {
        return Response.json([
          { idnewsletter: '11', type: 'N' },
          { idnewsletter: '11', type: 'S' },
        ])
      }
      return subscribe()
    })
    await open()
    expect(screen.getByRole('switch', { name: 'La mañana' })).toBeChecked()
    expect(screen.getByText('QUINCENAL')).toBeOnTheScreen()
    expect(screen.queryByText('Sin código')).toBeNull()

    await toggle('La mañana')
    expect(bodies('/Suscribe/')).toEqual([{ uid: 'nl-1', email: 'julia+1@correo.mx', type: 'B' }])
    expect(prompt()).toMatchObject({ message: 'Te has desuscrito de "La mañana"' })

    subscribe.mockResolvedValue(new Response('', { status: 500 }))
    await toggle('Sobremesa')
    expect(prompt()).toMatchObject({ message: 'No se pudo cambiar la suscripción. Intenta de nuevo.' })
    expect(screen.getByRole('switch', { name: 'Sobremesa' })).not.toBeChecked()
  })

  it('ends as the button says, however quickly it was pressed', async () => {
    const arrivals: (() => void)[] = []
    request.mockImplementation(async (url) => {
      const address = String(url)
      if (address.includes('/email/')) return Response.json([])
      if (!address.endsWith('/Suscribe/')) {
        return Response.json(address.endsWith('/Newsletters') ? NEWSLETTERS : { accessToken: 'crm' })
      }
      return new Promise((resolve) => arrivals.push(() => resolve(new Response(''))))
    })
    await open()
    await toggle('La mañana')
    await toggle('La mañana')
    expect(bodies('/Suscribe/')).toHaveLength(1)
    for (let i = 0; i < 2; i++) {
      await act(async () => arrivals[i]!())
      await settle()
    }
    expect(bodies('/Suscribe/').map(({ type }) => type)).toEqual(['A', 'B'])
    expect(screen.getByRole('switch', { name: 'La mañana' })).not.toBeChecked()
    expect(prompt()).toMatchObject({ message: 'Te has desuscrito de "La mañana"' })
  })

  it('keeps a change that is made while the list is being refreshed', async () => {
    let arrive = () => {}
    const isWaiting = new Promise<void>((resolve) => (arrive = resolve))
    request.mockImplementation(async (url) => {
      if (String(url).includes('/email/')) return isWaiting.then(() => Response.json([]))
      return Response.json(String(url).endsWith('/Newsletters') ? NEWSLETTERS : { accessToken: 'crm' })
    })
    const email = 'julia@correo.mx'
    const stored = [{ ...NEWSLETTERS[0], isSubscribed: false }]
    renderInApp(NewslettersScreen, {
      name: 'NewslettersScreen',
      user: { email },
      stored: [{ key: ['newsletters', email], data: stored, fetchedAt: 0 }],
    })
    await settle()
    await toggle('La mañana')
    await act(async () => arrive())
    await settle()
    expect(screen.getByRole('switch', { name: 'La mañana' })).toBeChecked()
  })

  it('stay when the service sends an empty list for once', async () => {
    request.mockImplementation(async (url) =>
      Response.json(String(url).endsWith('/authenticate') ? { accessToken: 'crm' } : []),
    )
    const email = 'julia@correo.mx'
    renderInApp(NewslettersScreen, {
      name: 'NewslettersScreen',
      user: { email },
      stored: [{ key: ['newsletters', email], data: [{ ...NEWSLETTERS[0], isSubscribed: true }], fetchedAt: 0 }],
    })
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(request).toHaveBeenCalled()
    expect(screen.getByText('La mañana')).toBeOnTheScreen()
  })

  it('can be asked for again when the service never answers', async () => {
    request.mockImplementation(hang)
    renderInApp(NewslettersScreen, { name: 'NewslettersScreen', user: {} })
    await act(() => jest.advanceTimersByTimeAsync(31_000))
    request.mockImplementation(async (url) =>
      Response.json(String(url).endsWith('/authenticate') ? { accessToken: 'crm' } : NEWSLETTERS),
    )
    await press('Intentar de nuevo')
    expect(screen.getByText('La mañana')).toBeOnTheScreen()
  })
})
