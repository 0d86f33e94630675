import { act, renderHook } from '@testing-library/react-native'
import { useSafeRefreshingState } from './useSafeRefreshingState'

it('shows only the last flag of a frame', () => {
  jest.useFakeTimers()
  const shown: boolean[] = []
  const { result } = renderHook(() => {
    const [refreshing, setRefreshing] = useSafeRefreshingState()
    shown.push(refreshing)
    return setRefreshing
  })
  result.current(true)
  result.current(false)
  act(() => jest.runAllTimers())
  expect(shown).not.toContain(true)

  result.current(true)
  act(() => jest.runAllTimers())
  expect(shown.at(-1)).toBe(true)
})
