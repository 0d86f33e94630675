import { openUrl } from '@/platform/openUrl'
import { SOCIAL_ACCOUNTS } from '@/shared/config/socialAccounts'
import { openSocialApp } from './openSocialApp'

jest.mock('@/platform/openUrl', () => ({ openUrl: { canOpen: jest.fn(), open: jest.fn() } }))

const { app, web } = SOCIAL_ACCOUNTS.x
const canOpen = jest.mocked(openUrl.canOpen)
const open = jest.mocked(openUrl.open)

beforeEach(() => {
  jest.resetAllMocks()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

it.each([
  ['the app where it is installed', true, [app]],
  ['the website elsewhere', false, [web]],
])('opens %s', async (_, isInstalled, opened) => {
  canOpen.mockResolvedValue(isInstalled)
  await openSocialApp('x')
  expect(open.mock.calls.flat()).toEqual(opened)
})

it('tries the website when the app does not open, and never rejects', async () => {
  canOpen.mockResolvedValue(true)
  open.mockRejectedValue(new Error('no'))
  await openSocialApp('x')
  expect(open.mock.calls.flat()).toEqual([app, web])
})
