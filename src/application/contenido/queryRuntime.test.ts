import { focusManager, onlineManager } from '@tanstack/react-query'
import type { AppStateName } from '@/platform/appState/types'
import type { NetworkReading } from '@/platform/network/types'
import { setupQueryClientRuntime, whileOnline } from './queryRuntime'

let readNetwork: (reading: Partial<NetworkReading>) => void
let changeAppState: (state: AppStateName) => void

jest.mock('@/platform/network', () => ({
  network: { subscribe: (listener: typeof readNetwork) => void (readNetwork = listener) },
}))
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    subscribe: (listener: typeof changeAppState) => void (changeAppState = listener),
  },
}))

beforeAll(setupQueryClientRuntime)

it.each([
  [{ isInternetReachable: false, isConnected: true }, false],
  [{ isInternetReachable: null, isConnected: true }, true],
  [{ isInternetReachable: null, isConnected: null }, false],
  [{ isInternetReachable: true, isConnected: true }, true],
])('takes %j for online: %s', (reading, isOnline) => {
  readNetwork(reading)
  expect(onlineManager.isOnline()).toBe(isOnline)
})

it('knows whether the reader sees the app', () => {
  expect(focusManager.isFocused()).toBe(true)
  changeAppState('inactive')
  expect(focusManager.isFocused()).toBe(false)
  changeAppState('active')
  expect(focusManager.isFocused()).toBe(true)
})

it('does not wait for a refresh that waits for a connection', async () => {
  const refresh = jest.fn(() => new Promise(() => {}))
  onlineManager.setOnline(true)
  const lost = whileOnline(refresh)
  onlineManager.setOnline(false)
  await lost
  await whileOnline(refresh)
  expect(refresh).toHaveBeenCalledTimes(1)
})
