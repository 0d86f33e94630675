import { renderHook } from '@testing-library/react-native'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useScrollRest as usePhone } from './index'
import { useScrollRest as useBrowser } from './index.web'
import type { ScrollRestProps } from './types'

type Step = [handler: Exclude<keyof ScrollRestProps, 'scrollEventThrottle'>, x: number, thenWaitMs: number]

const at = (x: number) => ({ nativeEvent: { contentOffset: { x, y: 0 } } }) as NativeSyntheticEvent<NativeScrollEvent>

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it.each<[string, typeof usePhone, Step[], number[]]>([
  [
    'phone: a fling',
    usePhone,
    [
      ['onScrollEndDrag', 100, 5],
      ['onMomentumScrollBegin', 100, 400],
      ['onMomentumScrollEnd', 360, 400],
    ],
    [360],
  ],
  ['phone: a drag without a fling', usePhone, [['onScrollEndDrag', 100, 400]], [100]],
  [
    'browser: one movement, then another',
    useBrowser,
    [
      ['onScroll', 10, 100],
      ['onScroll', 200, 100],
      ['onScroll', 360, 400],
      ['onScroll', 720, 400],
    ],
    [360, 720],
  ],
])('%s comes to rest once', (_name, useScrollRest, steps, expected) => {
  const rests: number[] = []
  const { result } = renderHook(() => useScrollRest(({ x }) => rests.push(x)))
  for (const [handler, x, wait] of steps) {
    result.current[handler]?.(at(x))
    jest.advanceTimersByTime(wait)
  }
  expect(rests).toEqual(expected)
})

it('says nothing once the list is gone', () => {
  const onRest = jest.fn()
  const { result, unmount } = renderHook(() => useBrowser(onRest))
  result.current.onScroll?.(at(10))
  unmount()
  jest.runAllTimers()
  expect(onRest).not.toHaveBeenCalled()
})
