import { act, fireEvent, screen } from '@testing-library/react-native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { modalManager } from '@/application/overlays/modalManager'
import { renderInApp } from '../../../test/renderInApp'
import BorrarCuentaScreen from './BorrarCuentaScreen'
import CuentaScreen from './CuentaScreen'
import ForgotPasswordScreen from './ForgotPasswordScreen'
import LoginScreen from './LoginScreen'
import RegisterScreen from './RegisterScreen'

jest.mock('@/platform/push', () => ({ push: {} }))
// The account menu fetches the login's code, which tests cannot.
jest.mock('@/presentation/navigation/LoadedScreen', () => ({ LoadedScreen: () => mockLogin() }))
const mockLogin = () => <LoginScreen />
jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: async () => null, setItem: async () => {}, deleteItem: async () => {} },
}))

const request = jest.spyOn(globalThis, 'fetch')
jest.spyOn(console, 'error').mockImplementation()
const answer = (body: unknown) => request.mockImplementation(async () => Response.json(body))
const sent = () => request.mock.calls.map(([, init]) => JSON.parse(String(init?.body ?? 'null')))

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }))
    await jest.advanceTimersByTimeAsync(100)
  })
const prompt = () => modalManager.getSnapshot().prompts[0]
const confirm = () => act(async () => prompt()!.actions[0]!.perform())

const SESSION = { sub: 'u-1', given_name: 'Julia', access_token: 'acceso', refresh_token: 'refresco' }

beforeEach(() => request.mockReset())

describe('the login', () => {
  it.each([
    ['', 'clave1234', 'Por favor ingresa tu correo electrónico'],
    ['julia@correo.m', 'clave1234', 'Por favor ingresa un correo electrónico válido'],
    ['julia@correo.mx', '      ', 'Por favor ingresa una contraseña'],
    ['julia@correo.mx', 'clave', 'La contraseña debe tener al menos 6 caracteres.'],
  ])('sends nothing for "%s" with "%s"', async (email, password, message) => {
    renderInApp(LoginScreen, { name: 'LoginScreen' })
    type('Campo de correo electrónico', email)
    type('Campo de contraseña', password)
    await press('Iniciar sesión')
    expect(prompt()).toMatchObject({ message })
    expect(request).not.toHaveBeenCalled()
  })

  it('keeps what was typed when it is refused, and leads to the front page and nowhere else', async () => {
    const { place, navigation } = renderInApp(LoginScreen, { name: 'LoginScreen' })
    type('Campo de correo electrónico', ' Julia@correo.mx ')
    type('Campo de contraseña', ' clave1')
    answer({ code: 0 })
    await press('Iniciar sesión')
    expect(prompt()).toMatchObject({ message: 'Correo y/o Contraseña Inválidos' })
    expect(screen.getByLabelText('Campo de contraseña')).toHaveProp('value', ' clave1')

    answer(SESSION)
    await press('Iniciar sesión')
    expect(sent().at(-1)).toEqual({ email: 'Julia@correo.mx', pass: ' clave1' })
    expect(place().name).toBe('Home')
    expect(navigation.getRootState()?.routes).toHaveLength(1)
  })

  it('sends those who have a session to their account', () => {
    const { navigation } = renderInApp(LoginScreen, { name: 'LoginScreen', user: {} })
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'MiCuenta'])
  })
})

describe('the registration', () => {
  const fill = () => {
    type('Nombre', 'Julia')
    type('Correo electrónico', 'Julia@correo.mx')
    type('Contraseña', 'clave1234')
    type('Confirmar contraseña', 'clave1234')
  }

  it('makes the new account the one that reads, also in place of another', async () => {
    const { place } = renderInApp(RegisterScreen, { name: 'Register', user: { id: 'otra' } })
    useUserTypeStore.setState({ lastTokenRefresh: Date.now() })
    fill()
    request.mockImplementation(async (url) =>
      Response.json(
        String(url).includes('/user/register/')
          ? { sub: 'u-1', registration_data: { refresh_token: 'refresco' } }
          : SESSION,
      ),
    )
    await press('Crear cuenta')
    expect(sent()[0]).toMatchObject({ email: 'julia@correo.mx', password: 'clave1234', last_name: '' })
    expect(prompt()).toMatchObject({ message: '¡Bienvenido! Tu cuenta ha sido creada exitosamente.' })
    expect(useUserTypeStore.getState().usuario).toMatchObject({ id: 'u-1' })
    await confirm()
    expect(place().name).toBe('Home')
  })

  it('leads to the login who has an account already', async () => {
    const { place } = renderInApp(RegisterScreen, { name: 'Register' })
    fill()
    answer({ code: 0, error: 'You already have an account' })
    await press('Crear cuenta')
    await confirm()
    expect(place().name).toBe('LoginScreen')
  })

  it.each([
    ['', 'El servidor devolvió una respuesta vacía al intentar crear tu cuenta.'],
    ['<html>', 'El servidor devolvió una respuesta inesperada al crear tu cuenta. Intenta de nuevo más tarde.'],
    ['null', 'El servidor devolvió una respuesta inválida al intentar crear tu cuenta.'],
    ['{"sub":"u-1"}', 'Error desconocido al crear la cuenta'],
  ])('says what is wrong with the answer "%s"', async (body, message) => {
    renderInApp(RegisterScreen, { name: 'Register' })
    fill()
    request.mockImplementation(async () => new Response(body))
    await press('Crear cuenta')
    expect(prompt()).toMatchObject({ message })
  })
})

it('asks for a new password, and goes back once the reader knows that the link is on its way', async () => {
  const { place } = renderInApp(ForgotPasswordScreen, { name: 'ForgotPassword' })
  type('Correo electrónico', 'Julia@correo.mx')
  answer({ code: 0 })
  await press('Enviar Enlace de Recuperación')
  expect(prompt()).toMatchObject({ title: 'Correo no registrado' })
  answer({ code: 1 })
  await press('Enviar Enlace de Recuperación')
  expect(sent().at(-1)).toEqual({ email: 'julia@correo.mx' })
  expect(place().name).toBe('ForgotPassword')
  await confirm()
  expect(place().name).toBe('Home')
})

describe('an answer that comes late', () => {
  /** Sends a form to a service that answers when told. */
  const send = async (texts: Record<string, string>, button: string) => {
    let arrive = (_: unknown) => {}
    request.mockImplementationOnce(() => new Promise((resolve) => (arrive = (body) => resolve(Response.json(body)))))
    for (const [label, text] of Object.entries(texts)) type(label, text)
    await press(button)
    return async (body: unknown) => {
      answer(SESSION)
      await act(async () => arrive(body))
      await act(() => jest.advanceTimersByTimeAsync(100))
    }
  }
  const LOGIN = { 'Campo de correo electrónico': 'julia@correo.mx', 'Campo de contraseña': 'clave1234' }
  const ACCOUNT = { 'Correo electrónico': 'julia@correo.mx', Contraseña: 'clave1234' }

  it.each([
    ['a login', LoginScreen, 'LoginScreen', LOGIN, 'Iniciar sesión', SESSION],
    [
      'a registration',
      RegisterScreen,
      'Register',
      { ...ACCOUNT, Nombre: 'Julia', 'Confirmar contraseña': 'clave1234' },
      'Crear cuenta',
      { sub: 'u-1', registration_data: { refresh_token: 'refresco' } },
    ],
    [
      'a link to a new password',
      ForgotPasswordScreen,
      'ForgotPassword',
      { 'Correo electrónico': 'julia@correo.mx' },
      'Enviar Enlace de Recuperación',
      { code: 1 },
    ],
    ['a deleted account', BorrarCuentaScreen, 'BorrarCuentaScreen', ACCOUNT, 'ELIMINAR CUENTA', { code: 1 }],
  ] as const)('leaves the reader of an article there after %s', async (_, Screen, name, texts, button, body) => {
    const { place, navigation } = renderInApp(Screen, { name })
    const arrive = await send(texts, button)
    act(() => navigation.navigate('NotaA', {} as never))
    await arrive(body)
    if (prompt()) await confirm()
    expect(place().name).toBe('NotaA')
  })

  it('puts no new account in the place of who has logged in meanwhile', async () => {
    renderInApp(RegisterScreen, { name: 'Register' })
    const arrive = await send({ ...ACCOUNT, Nombre: 'Julia', 'Confirmar contraseña': 'clave1234' }, 'Crear cuenta')
    answer({ ...SESSION, sub: 'u-2' })
    await act(() => useUserTypeStore.getState().login('lucia@correo.mx', 'clave1234'))
    await arrive({ sub: 'u-1', registration_data: { refresh_token: 'refresco' } })
    expect(useUserTypeStore.getState().usuario).toMatchObject({ id: 'u-2' })
  })

  it('leaves no empty login to who was given a session meanwhile', async () => {
    const { place } = renderInApp(LoginScreen, { name: 'LoginScreen' })
    const arrive = await send(LOGIN, 'Iniciar sesión')
    answer({ ...SESSION, sub: 'u-2' })
    await act(() => useUserTypeStore.getState().refreshSessionWithToken('refresco', true))
    await arrive({ code: 0 })
    expect(place().name).toBe('MiCuenta')
  })

  it('leaves the reader in the account menu who has closed the login there', async () => {
    const { place } = renderInApp(CuentaScreen, { name: 'MiCuenta' })
    const open = async () => {
      await press('Mi perfil')
      await press('INICIAR SESIÓN')
      return send(LOGIN, 'Iniciar sesión')
    }
    const arrive = await open()
    await press('Regresar')
    await arrive(SESSION)
    expect(place().name).toBe('MiCuenta')

    await act(() => useUserTypeStore.getState().logout())
    await (
      await open()
    )(SESSION)
    expect(place().name).toBe('Home')
  })
})

it.each([
  ['the login', LoginScreen, 'LoginScreen', 'Campo de contraseña'],
  ['the registration', RegisterScreen, 'Register', 'Contraseña'],
  ['the deletion of an account', BorrarCuentaScreen, 'BorrarCuentaScreen', 'Contraseña'],
] as const)('keeps no password that was typed into %s for the next reader', async (_, Screen, name, label) => {
  renderInApp(Screen, { name })
  type(label, 'clave1234')
  await act(() => useUserTypeStore.getState().logout())
  expect(screen.getByLabelText(label)).toHaveProp('value', '')
})
