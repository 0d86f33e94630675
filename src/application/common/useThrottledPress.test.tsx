import { renderHook } from '@testing-library/react-native'
import { useThrottledPress } from './useThrottledPress'

it('ignores a press that follows an accepted one too closely', () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  const { result } = renderHook(() => useThrottledPress(onPress))
  result.current()
  jest.advanceTimersByTime(299)
  result.current()
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1)
  result.current()
  expect(onPress).toHaveBeenCalledTimes(2)
})
