import { secureStore } from '@/platform/secureStore'
import { applyAppleLoginToUserStore, getAppleUserIdFromStore } from './appleLogin'
import { onReaderChange } from './readerChange'
import { useUserTypeStore } from './useUserTypeStore'

const mockEntries = new Map<string, string>()
jest.mock('@/platform/secureStore', () => ({
  secureStore: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: jest.fn(async (key: string, value: string) => void mockEntries.set(key, value)),
    deleteItem: jest.fn(async (key: string) => void mockEntries.delete(key)),
  },
}))

const request = jest.spyOn(globalThis, 'fetch')
const logged = jest.spyOn(console, 'error').mockImplementation()
const newReader = jest.fn()
onReaderChange(newReader)

const DAY = 24 * 3_600_000
const SOCIA = {
  sub: 'u-1',
  given_name: 'Socorro',
  family_name: 'Villaseñor',
  email: 'socia@example.com',
  access_token: 'acceso-secreto-1',
  refresh_token: 'refresco-secreto-1',
}

const session = () => useUserTypeStore.getState()
const answer = (body: unknown, status = 200) => request.mockImplementation(async () => Response.json(body, { status }))
const logIn = async (payload: object = SOCIA) => {
  answer(payload)
  await session().login('socia@example.com', 'clave1234')
  request.mockClear()
}
/** What is left of the session once the app has ended. */
const restart = () => {
  useUserTypeStore.setState(useUserTypeStore.getInitialState(), true)
  return session().loadUserFromStorage()
}

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-03-04T15:00:00Z') })
  mockEntries.clear()
  request.mockReset()
  useUserTypeStore.setState(useUserTypeStore.getInitialState(), true)
  newReader.mockClear()
})

it('keeps the reader over a restart, without asking the service', async () => {
  await logIn()
  expect(session()).toMatchObject({ userType: 'registrado', loading: false, usuario: { id: 'u-1', nombre: 'Socorro' } })
  expect(newReader).toHaveBeenCalledTimes(1)
  await restart()
  expect(session().usuario).toMatchObject({ id: 'u-1', email: SOCIA.email, accessToken: SOCIA.access_token })
  expect(request).not.toHaveBeenCalled()
  expect(newReader).toHaveBeenCalledTimes(1)

  const { usuario } = session()
  await session().loadUserFromStorage()
  expect(session().usuario).toBe(usuario)
})

const INVALID = 'Respuesta inválida del servidor'
const offline = () => Promise.reject(new TypeError('Network request failed'))

it.each<[string, () => Promise<Response>, string]>([
  ['no connection', offline, 'Error de conexión. Verifica tu internet e intenta nuevamente.'],
  [
    'a web page',
    async () => new Response(' <html>', { status: 502 }),
    'Error de configuración: URL del servidor incorrecta',
  ],
  ['half an answer', async () => new Response(JSON.stringify(SOCIA).slice(0, -9)), INVALID],
  ['an answer without a reader', async () => Response.json({}), INVALID],
  ['a service in trouble', async () => Response.json({ error: 'Mantenimiento' }, { status: 500 }), 'Mantenimiento'],
  ['a refusal without words', async () => Response.json({ code: 0 }), 'Correo y/o Contraseña Inválidos'],
  ['a refusal with a good status', async () => Response.json({ ...SOCIA, error: true, message: 'No' }), 'No'],
])('a login that meets %s leaves no session and no secret', async (_, reply, message) => {
  logged.mockClear()
  request.mockImplementation(reply)
  expect(await session().login('socia@example.com', 'clave1234')).toEqual({ success: false, message })
  expect(session()).toMatchObject({ userType: 'anonimo', usuario: null, loading: false })
  expect(mockEntries.size).toBe(0)
  expect(JSON.stringify(logged.mock.calls)).not.toMatch(/secreto|clave1234/)
})

it('leaves no half of a session when the device fails while it is stored', async () => {
  const { setItem } = jest.mocked(secureStore)
  setItem.mockImplementationOnce(async (key, value) => void mockEntries.set(key, value))
  setItem.mockRejectedValueOnce(new Error('La memoria está llena'))
  answer(SOCIA)
  expect((await session().login('socia@example.com', 'clave1234')).message).toBe('La memoria está llena')
  await restart()
  expect(session().usuario?.tipoUsuario).toBe('anonimo')
})

it('asks the club for the card, and keeps what the login said when the club does not answer', async () => {
  const payload = { ...SOCIA, dataClub: { tarjeta_club: '1', numero_tarjeta_club: '0012' } }
  const card = jest.fn(async () => Response.json({ data: { has_card: true, card_expiry: '12/27', qr_token: 'qr' } }))
  request.mockImplementation(async (url) => (String(url).includes('card-data') ? card() : Response.json(payload)))
  await session().login('socia@example.com', 'clave1234')
  const dataClub = { tarjeta_club: '1', numero_tarjeta_club: '0012', fecha_vigencia_club: '12/27', qr_token: 'qr' }
  expect(session().usuario).toMatchObject({ dataClub })

  card.mockRejectedValue(new Error('closed'))
  await session().login('socia@example.com', 'clave1234')
  expect(session().usuario?.dataClub).toEqual({
    tarjeta_club: '1',
    numero_tarjeta_club: '0012',
    fecha_vigencia_club: '',
  })
})

it('reuses a young session, refreshes an older one and ends the oldest', async () => {
  await logIn()
  answer({ ...SOCIA, access_token: 'acceso-2', refresh_token: undefined })
  jest.setSystemTime(Date.now() + DAY - 1)
  expect((await session().refreshSessionWithToken()).message).toBe('Sesión vigente')
  expect(request).not.toHaveBeenCalled()
  jest.setSystemTime(Date.now() + 1)
  await session().refreshSessionWithToken()
  expect(session().usuario).toMatchObject({ accessToken: 'acceso-2', tokenPiano: SOCIA.refresh_token })

  jest.setSystemTime(Date.now() + 30 * DAY)
  await session().refreshSessionWithToken(undefined, true)
  expect(request).toHaveBeenCalledTimes(2)
  jest.setSystemTime(Date.now() + 30 * DAY)
  expect((await session().refreshSessionWithToken()).success).toBe(false)
  expect(session()).toMatchObject({ usuario: null, sessionExpired: true })
  expect(mockEntries.size).toBe(0)
})

it.each([
  ['a lost connection', offline, true],
  ['an error', async () => Response.json({}, { status: 401 }), true],
  ['a refusal', async () => Response.json({ code: 0 }), false],
])('a refresh that meets %s keeps the session: %s', async (_, reply, isKept) => {
  await logIn()
  request.mockImplementation(reply)
  expect((await session().refreshSessionWithToken(undefined, true)).success).toBe(false)
  expect(session().sessionExpired).toBe(!isKept)
  await restart()
  expect(session().userType).toBe(isKept ? 'registrado' : 'anonimo')
})

it('ends a session of 30 days at the start, and says so until the reader has answered', async () => {
  await logIn()
  newReader.mockClear()
  jest.setSystemTime(Date.now() + 30 * DAY)
  await restart()
  expect(session()).toMatchObject({ usuario: null, sessionExpired: true })
  expect(newReader).toHaveBeenCalledTimes(1)
  await session().loadUserFromStorage()
  expect(session()).toMatchObject({ usuario: { tipoUsuario: 'anonimo' }, sessionExpired: true })
})

it('takes a damaged session for none, and an anonymous reader for the same one each time', async () => {
  await logIn()
  useUserTypeStore.setState(useUserTypeStore.getInitialState(), true)
  mockEntries.set('user_data', '{"id":"u-1"').set('user_type', 'registrado')
  await Promise.all([session().loadUserFromStorage(), session().loadUserFromStorage()])
  const { usuario } = session()
  expect(usuario).toMatchObject({ nombre: 'Usuario Anónimo', id: usuario!.ppid, tipoUsuario: 'anonimo' })
  expect(usuario!.id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
  expect(mockEntries.size).toBe(0)
  await restart()
  expect(session().usuario!.id).toBe(usuario!.id)
})

it('does not put an anonymous reader over one who logged in meanwhile', async () => {
  answer(SOCIA)
  const restoring = session().loadUserFromStorage()
  useUserTypeStore.setState({ usuario: { id: 'u-1' } as never, userType: 'registrado' })
  await restoring
  expect(session().userType).toBe('registrado')
})

it('deletes an account only when the service says 1, and forgets the reader then', async () => {
  await logIn()
  answer({ code: '1', error: 'La contraseña no coincide' })
  expect(await session().borrarCuenta('socia@example.com', 'otra')).toEqual({
    success: false,
    message: 'La contraseña no coincide',
  })
  expect(session().userType).toBe('registrado')
  answer({ code: 1 })
  expect((await session().borrarCuenta('socia@example.com', 'clave1234')).message).toBe(
    'Usuario eliminado correctamente',
  )
  expect(session()).toMatchObject({ userType: 'anonimo', usuario: null, loading: false })
})

describe('a deletion whose answer is lost', () => {
  const LIVING = { data: { uid: 'u-1', first_name: 'Socorro' } }
  const remove = () => session().borrarCuenta('Socia@example.com', 'clave1234')
  const serve = (profile: object, login: object) =>
    request.mockImplementation(async (url) => {
      if (String(url).includes('/user/delete/')) return offline()
      return Response.json(String(url).includes('/user/get/') ? profile : login)
    })

  it.each([
    ['nobody knows the account any more', { code: 0 }, { code: 0 }, 'anonimo'],
    ['the account is there', LIVING, { code: 0 }, 'registrado'],
    ['the account has no profile', { code: 0 }, SOCIA, 'registrado'],
    ['the service is in trouble', { code: 0, error: 'Mantenimiento' }, { code: 0 }, 'registrado'],
  ])('was done only when %s', async (_, profile, login, userType) => {
    await logIn()
    serve(profile, login)
    expect((await remove()).success).toBe(userType === 'anonimo')
    expect(session()).toMatchObject({ userType, loading: false, sessionExpired: false })
  })

  it('is found out at the next attempt when there was no connection', async () => {
    await logIn()
    request.mockImplementation(offline)
    expect(await remove()).toMatchObject({ success: false, message: expect.stringContaining('conexión') })
    answer({ code: 0 })
    expect(await remove()).toEqual({ success: true, message: 'Usuario eliminado correctamente' })
    expect(session().userType).toBe('anonimo')
  })
})

it('lets the reader go when the device refuses to delete the session', async () => {
  const { deleteItem, setItem } = jest.mocked(secureStore)
  const refuse = () => Promise.reject(new Error('El almacén no responde'))
  await logIn()
  for (let i = 0; i < 8; i++) deleteItem.mockImplementationOnce(refuse)
  await session().logout()
  expect([...mockEntries.values()].join()).not.toMatch(/secreto|socia/)

  await logIn()
  for (let i = 0; i < 8; i++) {
    deleteItem.mockImplementationOnce(refuse)
    setItem.mockImplementationOnce(refuse)
  }
  await session().logout()
  await session().loadUserFromStorage()
  expect(session().usuario?.tipoUsuario).toBe('anonimo')

  setItem.mockImplementationOnce(refuse)
  await logIn({ ...SOCIA, sub: 'u-2' })
  await session().loadUserFromStorage()
  expect(session().usuario?.tipoUsuario).not.toBe('registrado')
})

it('stays closed when the device is still writing the renewed session', async () => {
  await logIn()
  jest.mocked(secureStore.setItem).mockImplementationOnce(async () => session().logout())
  await session().refreshSessionWithToken(undefined, true)
  expect(session()).toMatchObject({ userType: 'anonimo', usuario: null, loading: false })
  await restart()
  expect(session().usuario?.tipoUsuario).toBe('anonimo')
})

it('stays closed when the session is renewed while the device forgets it', async () => {
  await logIn()
  jest.mocked(secureStore.deleteItem).mockImplementationOnce(async (key) => {
    mockEntries.delete(key)
    await session().refreshSessionWithToken(undefined, true)
  })
  await session().logout()
  await restart()
  expect(session().usuario?.tipoUsuario).toBe('anonimo')
})

it('lets the next reader log in while a name is still being saved', async () => {
  await logIn()
  let isBusy = true
  request.mockImplementation(async () => {
    await session().logout()
    isBusy = session().loading
    return Response.json({ code: 1 })
  })
  await session().updateProfile({ firstName: 'Coco', lastName: '' })
  expect(isBusy).toBe(false)
  expect(session().usuario).toBeNull()
})

it('neither keeps the next reader out nor sends them away while an account is being deleted', async () => {
  await logIn()
  let confirm = (_: Response) => {}
  request.mockImplementationOnce(() => new Promise((resolve) => (confirm = resolve)))
  const deletion = session().borrarCuenta(SOCIA.email, 'clave1234')
  await session().logout()
  expect(session().loading).toBe(false)
  await logIn({ ...SOCIA, sub: 'u-2' })
  confirm(Response.json({ code: 1 }))
  await deletion
  expect(session().usuario).toMatchObject({ id: 'u-2' })
})

it('renames the reader for good, and leaves the session as old as it was', async () => {
  await logIn()
  answer({ code: 1, message: 'Listo' })
  jest.setSystemTime(Date.now() + 29 * DAY)
  expect(await session().updateProfile({ firstName: 'Coco', lastName: '' })).toEqual({
    success: true,
    message: 'Listo',
  })
  await restart()
  expect(session().usuario).toMatchObject({ nombre: 'Coco', apellido: 'Villaseñor' })
  jest.setSystemTime(Date.now() + DAY)
  await restart()
  expect(session().sessionExpired).toBe(true)
})

describe('a login with Apple', () => {
  const APPLE = { appleUserId: 'a-1', email: 'julia@correo.mx', fullNameRaw: 'Julia Cervantes Ruiz' }

  it('gives the app its reader, also after a restart', async () => {
    await applyAppleLoginToUserStore(APPLE)
    expect(newReader).toHaveBeenCalledTimes(1)
    await restart()
    expect(session()).toMatchObject({
      userType: 'registrado',
      usuario: { id: 'a-1', email: 'julia@correo.mx', nombre: 'Julia', apellido: 'Cervantes Ruiz' },
    })
  })

  it('leaves a stored session alone that is still being read', async () => {
    await logIn()
    const restoring = restart()
    await Promise.all([restoring, applyAppleLoginToUserStore(APPLE)])
    await restart()
    expect(session().usuario).toMatchObject({ id: 'u-1', nombre: 'Socorro', tokenPiano: SOCIA.refresh_token })
    expect(getAppleUserIdFromStore()).toBe('u-1')
  })
})
