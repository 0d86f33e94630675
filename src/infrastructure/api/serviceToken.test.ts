import { secureStore } from '@/platform/secureStore'
import { createServiceToken } from './serviceToken'

jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>()
  return {
    secureStore: {
      getItem: jest.fn(async (key: string) => entries.get(key) ?? null),
      setItem: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
      deleteItem: jest.fn(async (key: string) => void entries.delete(key)),
    },
  }
})

const HOUR = 3_600_000
let logins = 0
const login = async () => `token-${++logins}`

it('outlives a restart, for 18 hours, and goes when the service refuses it', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-04T15:00:00Z') })
  const first = createServiceToken('crm', login)
  expect(await Promise.all([first.get(), first.get()])).toEqual(['token-1', 'token-1'])

  const restarted = createServiceToken('crm', login)
  jest.setSystemTime(Date.now() + 18 * HOUR - 1000)
  expect(await restarted.get()).toBe('token-1')
  jest.setSystemTime(Date.now() + 1000)
  expect(await restarted.get()).toBe('token-2')
  await restarted.drop()
  expect(await createServiceToken('crm', login).get()).toBe('token-3')
})

it('logs in anew when the stored token cannot be read', async () => {
  jest.mocked(secureStore.getItem).mockRejectedValueOnce(new Error('locked'))
  expect(await createServiceToken('crm', async () => 'fresh').get()).toBe('fresh')
})
