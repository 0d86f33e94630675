import { act, fireEvent, render, screen } from '@testing-library/react-native'
import LoadingScreen from './LoadingScreen'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('offers the way home once loading takes too long', () => {
  const onGoHome = jest.fn()
  render(<LoadingScreen timeoutSeconds={15} onGoHome={onGoHome} />)
  act(() => jest.advanceTimersByTime(14_999))
  expect(screen.queryByText('Ir al inicio')).toBeNull()

  act(() => jest.advanceTimersByTime(1))
  expect(screen.getByText('Tiempo de carga muy largo')).toBeOnTheScreen()
  expect(screen.queryByText('Intentar de nuevo')).toBeNull()
  fireEvent.press(screen.getByText('Ir al inicio'))
  expect(onGoHome).toHaveBeenCalledTimes(1)
})

test('a new limit starts the wait from zero', () => {
  render(<LoadingScreen />)
  act(() => jest.advanceTimersByTime(9000))
  screen.rerender(<LoadingScreen timeoutSeconds={3} />)
  act(() => jest.advanceTimersByTime(2999))
  expect(screen.queryByText('Ir al inicio')).toBeNull()
  act(() => jest.advanceTimersByTime(1))
  expect(screen.getByText('Ir al inicio')).toBeOnTheScreen()
})
