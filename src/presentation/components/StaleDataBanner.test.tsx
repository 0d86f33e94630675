import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Animated } from 'react-native'
import { StaleDataBanner } from './StaleDataBanner'

const banner = () => screen.queryByText(/última versión guardada/)

it('leaves after its fade, letting touches through, unless it is wanted again', () => {
  // Animations take no time in tests, so this one ends when it is told to.
  let end = (_result: { finished: boolean }) => {}
  jest.spyOn(Animated, 'timing').mockReturnValue({
    start: (onEnd: typeof end) => (end = onEnd),
    stop: () => end({ finished: false }),
  } as unknown as Animated.CompositeAnimation)

  const onRetry = jest.fn()
  const show = (visible: boolean) => <StaleDataBanner visible={visible} onRetry={onRetry} />
  render(show(false))
  expect(banner()).toBeNull()

  screen.rerender(show(true))
  screen.rerender(show(false))
  fireEvent.press(screen.getByText('Reintentar'))
  expect(onRetry).not.toHaveBeenCalled()

  screen.rerender(show(true))
  expect(banner()).toBeOnTheScreen()
  screen.rerender(show(false))
  act(() => end({ finished: true }))
  expect(banner()).toBeNull()
})

it('retries once at a time', () => {
  const onRetry = jest.fn()
  render(<StaleDataBanner visible onRetry={onRetry} />)
  fireEvent.press(screen.getByText('Reintentar'))
  screen.rerender(<StaleDataBanner visible onRetry={onRetry} isRetrying />)
  fireEvent.press(screen.getByText('Actualizando...'))
  expect(onRetry).toHaveBeenCalledTimes(1)
})
