import { act, renderHook } from '@testing-library/react-native'
import { useSocialRegister } from './useSocialRegister'
import { useUserTypeStore } from './useUserTypeStore'

const mockEntries = new Map<string, string>()
jest.mock('@/platform/secureStore', () => ({
  secureStore: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockEntries.set(key, value),
    deleteItem: async (key: string) => void mockEntries.delete(key),
  },
}))
jest.mock('@/platform/secureRandom', () => jest.requireActual('@/platform/secureRandom/index.web'))

const request = jest.spyOn(globalThis, 'fetch')
const logged = jest.spyOn(console, 'error').mockImplementation()
const registrations = () =>
  request.mock.calls
    .filter(([url]) => String(url).endsWith('/user/register/'))
    .map(([, init]) => JSON.parse(String(init?.body)))

type Register = ReturnType<typeof useSocialRegister>['registerFromSocial']
const register = async (...given: Parameters<Register>) => {
  const { result } = renderHook(useSocialRegister)
  return act(() => result.current.registerFromSocial(...given))
}

beforeEach(() => {
  mockEntries.clear()
  request.mockReset()
  request.mockImplementation(async (url) =>
    Response.json(
      String(url).endsWith('/user/register/')
        ? { sub: 'u-1', registration_data: { refresh_token: 'refresco' } }
        : { sub: 'u-1', given_name: 'Julia', access_token: 'acceso' },
    ),
  )
})

it.each<[string, ...Parameters<Register>, string, string]>([
  [
    'both names',
    'google',
    { email: ' Julia@Correo.mx ', given_name: 'María José', familyName: 'Cervantes', name: 'Otra' },
    'María José',
    'Cervantes',
  ],
  [
    'one name for all',
    'google',
    { email: 'julia@correo.mx', name: ' Julia  Cervantes Ruiz ' },
    'Julia',
    'Cervantes Ruiz',
  ],
  ['no name', 'google', { email: 'julia@correo.mx' }, 'Usuario', 'Google'],
  ['no name', 'apple', { email: 'julia@correo.mx' }, 'Usuario', 'Apple'],
])('registers a reader with %s (%s)', async (_, provider, profile, first_name, last_name) => {
  expect(await register(provider, profile)).toMatchObject({ provider, success: true })
  expect(registrations()).toEqual([expect.objectContaining({ email: 'julia@correo.mx', first_name, last_name })])
})

it('makes the new account the one that reads, with a password that nobody sees', async () => {
  useUserTypeStore.setState({ usuario: { id: 'otra' } as never, userType: 'registrado', lastTokenRefresh: Date.now() })
  await register('google', { email: 'julia@correo.mx' })
  expect(useUserTypeStore.getState().usuario).toMatchObject({ id: 'u-1', tokenPiano: 'refresco' })

  request.mockRejectedValueOnce(new Error('closed'))
  await register('google', { email: 'julia@correo.mx' })
  const [first, second] = registrations().map(({ password }) => password)
  expect(first).toMatch(/^\S{24,}$/)
  expect(second).not.toBe(first)
  expect(JSON.stringify([...logged.mock.calls, ...mockEntries])).not.toContain(second)
})

it('remembers the address that Apple tells only once', async () => {
  const nobody = { success: false, message: 'No se pudo obtener el email del proveedor apple.' }
  expect(await register('apple', {})).toMatchObject(nobody)
  expect(registrations()).toEqual([])
  await register('apple', { email: 'Julia@correo.mx' })
  await register('apple', { name: 'Julia' })
  expect(registrations().map(({ email }) => email)).toEqual(['julia@correo.mx', 'julia@correo.mx'])
})
