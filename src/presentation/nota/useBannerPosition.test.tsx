import { NavigationContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useBannerPosition } from './useBannerPosition'

const navigation = { isFocused: () => true, addListener: () => () => {} }

beforeEach(() => jest.useFakeTimers())

it('moves the banner when the page comes to rest, one move at a time, and starts each article at the top', () => {
  const { result, rerender } = renderHook(({ id }: { id: string }) => useBannerPosition(id), {
    initialProps: { id: 'A' },
    wrapper: ({ children }) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  })
  const restAt = (y: number) =>
    act(() => {
      const event = { nativeEvent: { contentOffset: { x: 0, y } } } as NativeSyntheticEvent<NativeScrollEvent>
      result.current.scrollProps.onMomentumScrollEnd!(event)
    })

  restAt(300)
  expect(result.current.position).toBe('top')
  restAt(301)
  expect(result.current.position).toBe('bottom')
  restAt(0)
  expect(result.current.position).toBe('bottom')
  act(() => jest.advanceTimersByTime(1000))
  restAt(0)
  expect(result.current.position).toBe('top')

  act(() => jest.advanceTimersByTime(1000))
  restAt(900)
  rerender({ id: 'B' })
  expect(result.current.position).toBe('top')
  restAt(900)
  expect(result.current.position).toBe('bottom')
})
