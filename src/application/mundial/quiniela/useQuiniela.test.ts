import { createDemoServer } from '../../../../demo/server'
import { announceReaderChange } from '@/application/cuenta/readerChange'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { GroupPrediction } from '@/domain/entities/quiniela'
import { unsavedPicks } from './picks'
import { operations } from './useQuiniela'
import { useQuinielaStore } from './useQuinielaStore'

// The session itself needs a phone.
jest.mock('@/application/cuenta/useUserTypeStore', () => ({
  useUserTypeStore: jest.requireActual<typeof import('zustand')>('zustand').create(() => ({ usuario: null })),
}))

const OPEN = Date.parse('2026-06-11T20:10:00Z')
const INVITATION = 'los-de-la-redaccion-k3p9'

let now = OPEN
const server = createDemoServer({ now: () => now })
const store = useQuinielaStore.getState
const unsaved = () => unsavedPicks(store().groupPredictions, store().savedGroupPredictions).map(({ group }) => group)

/** What happens to a request on its way to the demo newspaper. */
let onRequest: (path: string, init: RequestInit) => Promise<Response | void> | void
const paths: string[] = []

let origin: string
const send = globalThis.fetch
const ask = (path: string, init?: RequestInit) =>
  send(origin + (/^\/(servicios|control)/.test(path) ? path : `/servicios/quiniela${path}`), init)

beforeAll(async () => {
  origin = await server.listen({ port: 0, host: '127.0.0.1' })
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init = {}) => {
    const { pathname, search } = new URL(String(url))
    paths.push(`${init.method ?? 'GET'} ${pathname}`)
    return (await onRequest(pathname, init)) ?? ask(pathname + search, init)
  })
})
beforeEach(async () => {
  await ask('/control/reset', { method: 'POST' })
  now = OPEN
  onRequest = () => {}
  paths.length = 0
  await logIn('socia@example.com')
})
afterAll(() => server.close())

function readBy(usuario: object | null) {
  useUserTypeStore.setState({ usuario: usuario as never })
  announceReaderChange()
}

async function logIn(email: string) {
  const answer = await ask('/servicios/cuenta/user/login/', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, pass: 'clave1234' }),
  })
  const { sub: id, access_token: accessToken } = (await answer.json()) as Record<string, string>
  readBy({ id, accessToken })
}

const pick = (group: string, ...[first = '', second = '', third = '']: string[]): GroupPrediction => ({
  group,
  first,
  second,
  third,
})
const MEXICO = pick('A', 'MEX', 'KOR', 'RSA')
const COREA = pick('A', 'KOR', 'MEX', 'CZE')

/** Loses what the device holds, as a restart does. */
async function restart() {
  useQuinielaStore.setState(useQuinielaStore.getInitialState(), true)
  await operations.loadMyPredictions()
}

it('keeps saved picks over a restart, the global ones apart from a pool’s', async () => {
  const pool = await operations.createPool('Los Primos', 8)
  await operations.saveGroupPredictions([MEXICO], null)
  await operations.saveGroupPredictions([COREA], pool.id)
  await restart()
  expect(store()).toMatchObject({
    myPools: [{ name: 'Los Primos', role: 'creator' }],
    groupPredictions: [MEXICO],
    predictionsSubmitted: true,
    poolGroupPredictions: { [pool.id]: [COREA] },
    poolPredictionsSubmitted: { [pool.id]: true },
  })
})

it('keeps what the reader picks while the saved picks are on their way', async () => {
  await operations.saveGroupPredictions([MEXICO, pick('B', 'CAN', 'SUI', 'QAT')], null)
  useQuinielaStore.setState(useQuinielaStore.getInitialState(), true)
  const loading = operations.loadMyPredictions()
  store().upsertGroupPrediction(COREA)
  store().upsertGroupPrediction(pick('C', 'BRA'))
  await loading
  expect(store().groupPredictions.map(({ first }) => first)).toEqual(['KOR', 'CAN', 'BRA'])
  expect(unsaved()).toEqual(['A', 'C'])
})

it('does not take picks from before a save for the newest', async () => {
  store().upsertGroupPrediction(MEXICO)
  let isFirst = true
  onRequest = async (path, init) => {
    if (path !== '/api/predictions/me' || !isFirst) return
    isFirst = false
    const old = await ask(path, init)
    await operations.saveGroupPredictions(store().groupPredictions, null)
    return old
  }
  await operations.loadMyPredictions()
  expect(store()).toMatchObject({ groupPredictions: [MEXICO], predictionsSubmitted: true })
  expect(unsaved()).toEqual([])
})

it('knows what was changed during a save, or before one that failed, as unsaved', async () => {
  store().upsertGroupPrediction(MEXICO)
  store().upsertGroupPrediction(pick('B', 'CAN'))
  onRequest = () => store().upsertGroupPrediction(COREA)
  await operations.saveGroupPredictions(store().groupPredictions, null)
  expect(unsaved()).toEqual(['A'])

  onRequest = () => {}
  now = Date.parse('2026-06-11T22:00:00Z')
  await expect(operations.saveGroupPredictions(store().groupPredictions, null)).rejects.toThrow('→ 409')
  expect(unsaved()).toEqual(['A'])
  expect(store().isSaving).toBe(false)
})

it('exchanges an expired token once, and gives up when the new one is refused too', async () => {
  store().setQuinielaToken('vencido')
  await operations.saveGroupPredictions([MEXICO], null)
  expect(paths).toEqual(['POST /api/predictions/phase', 'POST /api/session/app', 'POST /api/predictions/phase'])

  paths.length = 0
  onRequest = async (path) => (path.startsWith('/api/pools') ? new Response('', { status: 401 }) : undefined)
  await expect(operations.loadMyPools()).rejects.toThrow('→ 401')
  expect(paths).toHaveLength(3)
})

it('lets two readers share a pool: joined twice it stands once, and each leaves it in their own way', async () => {
  const { slug } = await operations.createPool('Los Primos', 3)
  await logIn('lectora@example.com')
  await operations.joinPoolBySlug(INVITATION)
  await operations.joinPoolBySlug(slug)
  const joined = await operations.joinPoolBySlug(slug)
  expect(store().myPools.map(({ name, role, currentMembers }) => [name, role, currentMembers])).toEqual([
    ['Los de la redaccion', 'member', 5],
    ['Los Primos', 'member', 2],
  ])
  await expect(operations.joinPoolBySlug('no/existe')).rejects.toThrow('→ 404')
  expect(await operations.handlePoolActionByRole(joined)).toBe('left')
  expect(store().myPools).toHaveLength(1)

  await logIn('socia@example.com')
  await operations.loadMyPools()
  expect(await operations.handlePoolActionByRole(store().myPools[0]!)).toBe('deleted')
  await operations.loadMyPools()
  expect(store().myPools).toEqual([])
})

it('makes a pool once though its answer is lost, and takes no older one of that name for it', async () => {
  let isOnline = true
  let staysOnline = true
  onRequest = async (path, init) => {
    if (path === '/api/pools') {
      await ask(path, init)
      isOnline = staysOnline
    } else if (isOnline) return
    throw new TypeError('Network request failed')
  }
  const older = await operations.createPool('Los Primos', 3)
  useQuinielaStore.setState(useQuinielaStore.getInitialState(), true)
  staysOnline = false
  await expect(operations.createPool('Los Primos', 3)).rejects.toThrow('Network')
  onRequest = () => {}
  const made = await operations.createPool('Los Primos', 3)
  await operations.loadMyPools()
  expect(store().myPools.map(({ id }) => id)).toEqual([older.id, made.id])
})

it('takes a pool off the list that its creator has deleted, and keeps one that could not be left', async () => {
  const { slug } = await operations.createPool('Los Primos', 3)
  await logIn('lectora@example.com')
  const joined = await operations.joinPoolBySlug(slug)
  onRequest = (path) => (path === '/api/pools/leave' ? Promise.resolve(new Response('', { status: 500 })) : undefined)
  await expect(operations.handlePoolActionByRole(joined)).rejects.toThrow('→ 500')
  onRequest = async (path) => new Response('', { status: path === '/api/pools/leave' ? 500 : 503 })
  await expect(operations.handlePoolActionByRole(joined)).rejects.toThrow('→ 500')
  expect(store().myPools).toHaveLength(1)

  onRequest = () => {}
  await logIn('socia@example.com')
  await operations.deletePool(slug)
  await logIn('lectora@example.com')
  store().setMyPools([joined])
  expect(await operations.handlePoolActionByRole(joined)).toBe('left')
  expect(store().myPools).toEqual([])
})

it('gives nothing of one reader to the next', async () => {
  await operations.createPool('Los Primos', 3)
  onRequest = async (path, init) => {
    const answer = await ask(path, init)
    if (path === '/api/pools/my') readBy(null)
    return answer
  }
  await expect(operations.loadMyPools()).rejects.toThrow('reader')
  expect(store()).toMatchObject({ myPools: [], quinielaToken: null })
  paths.length = 0
  await expect(operations.loadMyPools()).rejects.toThrow('accessToken no disponible')
  expect(paths).toEqual([])
})

it('neither shows nor does for the next reader what was answered late', async () => {
  await operations.createPool('Los Primos', 8)
  await operations.saveGroupPredictions([MEXICO], null)
  // The pool has no picks yet, so they are asked for apart.
  onRequest = async (path) => {
    if (path !== '/api/predictions/me' || paths.filter((asked) => asked.endsWith(path)).length < 2) return
    onRequest = () => {}
    await logIn('lectora@example.com')
  }
  await expect(operations.loadMyPredictions()).rejects.toThrow('reader')
  expect(store()).toMatchObject({ groupPredictions: [], predictionsHydrated: false })

  onRequest = async (path) => {
    if (!path.includes(INVITATION)) return
    onRequest = () => {}
    await logIn('socia@example.com')
    return new Response('{}', { status: 401 })
  }
  await expect(operations.joinPoolBySlug(INVITATION)).rejects.toThrow()
  await operations.loadMyPools()
  expect(store().myPools.map(({ name }) => name)).toEqual(['Los Primos'])
})

it('loads without taking unsaved picks away, and leaves by slug', async () => {
  const pool = await operations.createPool('Los Primos', 8)
  await operations.saveGroupPredictions([MEXICO], null)
  store().upsertGroupPrediction(COREA)
  store().upsertPoolGroupPrediction(pool.id, COREA)
  await operations.loadGlobalGroupPredictions()
  await operations.loadPoolGroupPredictions(pool.id)
  expect(store().groupPredictions).toEqual([COREA])
  expect(store().poolGroupPredictions[pool.id]).toEqual([COREA])
  expect(store()).toMatchObject({ predictionsSubmitted: true, poolPredictionsSubmitted: { [pool.id]: false } })
  await operations.deletePool(pool.slug)
  expect(store().myPools).toEqual([])
  await operations.initSession()
  expect(store().quinielaToken).toMatch(/^quiniela-/)
})
