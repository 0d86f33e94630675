import { UNKNOWN_NETWORK, useNetworkStore } from './networkStore'

it('calls a connection unstable after six changes within ten minutes, and forgets old changes', () => {
  jest.useFakeTimers({ now: 0 })
  const toggle = (times: number) => {
    for (let i = 0; i < times; i++) {
      const { isConnected, updateNetworkStatus } = useNetworkStore.getState()
      updateNetworkStatus({ ...UNKNOWN_NETWORK, isConnected: !isConnected })
    }
  }
  toggle(5)
  expect(useNetworkStore.getState().isConnectionStable).toBe(true)
  toggle(1)
  expect(useNetworkStore.getState().isConnectionStable).toBe(false)

  jest.setSystemTime(10 * 60_000)
  toggle(1)
  expect(useNetworkStore.getState().isConnectionStable).toBe(true)

  toggle(18)
  expect(useNetworkStore.getState()).toMatchObject({ connectionChanges: 25, lastDisconnectedAt: 600_000 })
  expect(useNetworkStore.getState().connectionHistory).toHaveLength(20)
})
