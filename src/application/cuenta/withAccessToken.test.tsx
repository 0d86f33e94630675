import { QueryClientProvider } from '@tanstack/react-query'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useClubBenefitCoupon } from '@/application/club/clubQueries'
import { queryClient } from '@/application/contenido/queryClient'
import { operations } from '@/application/mundial/quiniela/useQuiniela'
import { ApiError } from '@/infrastructure/api/client'
import { useUserTypeStore } from './useUserTypeStore'
import { withAccessToken } from './withAccessToken'

jest.mock('@/platform/secureStore', () => ({
  secureStore: { getItem: async () => null, setItem: async () => {}, deleteItem: async () => {} },
}))
jest.spyOn(console, 'error').mockImplementation()

const session = useUserTypeStore.getState
const account = jest.spyOn(globalThis, 'fetch')
const MEMBER = { sub: 'u-1', access_token: 'nuevo', refresh_token: 'refresco-2', dataClub: { tarjeta_club: '1' } }

let accepted: string[]
const service = jest.fn(async (token: string) => {
  if (!accepted.includes(token)) throw new ApiError('Sin permiso', 401)
  return `código para ${token}`
})

beforeEach(() => {
  accepted = ['nuevo']
  service.mockClear()
  account.mockReset().mockImplementation(async () => Response.json(MEMBER))
  useUserTypeStore.setState({
    usuario: { id: 'u-1', accessToken: 'viejo', tokenPiano: 'refresco', tipoUsuario: 'registrado' } as never,
    userType: 'registrado',
    lastTokenRefresh: Date.now(),
    sessionExpired: false,
  })
})

afterEach(() => queryClient.clear())

const renewals = () => account.mock.calls.filter(([url]) => String(url).includes('refresh_token=')).length

it('renews a refused token once for everyone who needs it', async () => {
  expect(await Promise.all([withAccessToken(service), withAccessToken(service)])).toEqual(
    Array(2).fill('código para nuevo'),
  )
  expect(renewals()).toBe(1)
  await withAccessToken(service)
  expect(renewals()).toBe(1)
})

it.each<[string, () => Promise<Response>, isKept: boolean, calls: number]>([
  ['there is no connection', () => Promise.reject(new TypeError('Network request failed')), true, 1],
  ['the account back end refuses it too', async () => Response.json({ code: 0 }), false, 1],
  ['the service wants something else', async () => Response.json(MEMBER), true, 2],
])('gives up when %s', async (_, reply, isKept, calls) => {
  accepted = []
  account.mockImplementation(reply)
  await expect(withAccessToken(service)).rejects.toThrow('Sin permiso')
  expect(session()).toMatchObject({ userType: isKept ? 'registrado' : 'anonimo', sessionExpired: !isKept })
  expect(service).toHaveBeenCalledTimes(calls)
  expect(renewals()).toBe(1)
})

it.each([
  ['the new token', 'refresh_token=', MEMBER],
  ['a refusal', 'refresh_token=', { code: 0 }],
  ['the club card', 'card-data', MEMBER],
])('brings nobody back who logs out before %s arrives', async (_, request, reply) => {
  let isBusy = true
  account.mockImplementation(async (url) => {
    if (String(url).includes(request)) {
      await session().logout()
      isBusy = session().loading
    }
    return Response.json(reply)
  })
  await expect(withAccessToken(service)).rejects.toThrow('Sin permiso')
  expect(session()).toMatchObject({ usuario: null, sessionExpired: false, loading: false })
  // The next reader could log in all the while.
  expect(isBusy).toBe(false)
})

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)

it.each<[path: string, ask: () => unknown]>([
  ['/session/app', operations.initSession],
  ['/7/coupon', () => renderHook(() => useClubBenefitCoupon(7, true), { wrapper })],
])('asks %s again with the renewed token', async (path, ask) => {
  const tokens: string[] = []
  account.mockImplementation(async (url, init) => {
    if (!String(url).endsWith(path)) return Response.json(MEMBER)
    const [token] = /viejo|nuevo/.exec(JSON.stringify(init))!
    tokens.push(token)
    return Response.json({ token: 'quiniela' }, { status: token === 'nuevo' ? 200 : 401 })
  })
  await ask()
  await waitFor(() => expect(tokens).toEqual(['viejo', 'nuevo']))
  expect(renewals()).toBe(1)
})
