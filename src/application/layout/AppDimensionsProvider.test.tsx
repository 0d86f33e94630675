import { act, renderHook } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { useUserTypeStore } from '../cuenta/useUserTypeStore'
import { AppDimensionsProvider } from './AppDimensionsProvider'
import useEffectiveDeviceSize from './useEffectiveDeviceSize'

jest.mock('@/platform/orientation', () => ({ orientation: { isHeldUpright: false } }))

const turn = (width: number, height: number) => {
  const size = { width, height, scale: 1, fontScale: 1 }
  act(() => Dimensions.set({ window: size, screen: size }))
}

it('makes cards for the tablet as it is held, also after a quick turn and a logout', async () => {
  turn(800, 1200)
  const { result } = renderHook(() => useEffectiveDeviceSize(), { wrapper: AppDimensionsProvider })
  turn(1200, 800)
  turn(800, 1200)
  expect(result.current.width).toBe(800)

  turn(1200, 800)
  const { logout, loadUserFromStorage } = useUserTypeStore.getState()
  await act(logout)
  await act(loadUserFromStorage)
  expect(result.current.width).toBe(1200)
})
