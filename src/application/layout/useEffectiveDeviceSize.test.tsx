import { act, renderHook } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import useDimensionsManager from './useDimensionsManager'
import useEffectiveDeviceSize from './useEffectiveDeviceSize'

const size = (width: number, height: number) => ({ width, height })
const setWindow = (width: number, height: number) =>
  act(() => Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } }))
const launched = useUserTypeStore.getInitialState().currentDevice!
const record = (deviceWidth?: number, deviceHeight?: number) =>
  act(() =>
    useUserTypeStore.setState({
      currentDevice: deviceWidth && deviceHeight ? { ...launched, deviceWidth, deviceHeight } : null,
    }),
  )

test('the recorded device wins over the window, also when that turns', () => {
  record(392, 850)
  setWindow(411, 914)
  const { result } = renderHook(useEffectiveDeviceSize)
  expect(result.current).toEqual(size(392, 850))
  setWindow(914, 411)
  expect(result.current).toEqual(size(392, 850))
})

test('a change of two points lays nothing out again', () => {
  record()
  setWindow(411, 914)
  const { result } = renderHook(useEffectiveDeviceSize)
  const first = result.current
  setWindow(413, 912)
  expect(result.current).toBe(first)
  setWindow(414, 912)
  expect(result.current).toEqual(size(414, 912))
})

test.each([
  ['a window nearly as large as the record', size(393, 851), size(392, 850)],
  ['a window of another height', size(393, 860), size(393, 860)],
])('the manager takes, for %s, one of the two whole', (_, current, taken) => {
  record(392, 850)
  setWindow(current.width, current.height)
  const { result } = renderHook(() => useDimensionsManager({ enableThreshold: true }))
  expect(size(result.current.deviceWidth, result.current.deviceHeight)).toEqual(taken)
})
