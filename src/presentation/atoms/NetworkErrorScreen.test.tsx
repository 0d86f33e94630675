import { fireEvent, render, screen } from '@testing-library/react-native'
import NetworkErrorScreen from './NetworkErrorScreen'

test('retries when asked, but not while a retry is under way', () => {
  const onRetry = jest.fn()
  render(<NetworkErrorScreen onRetry={onRetry} errorMessage="ECONNRESET" />)
  expect(screen.queryByText(/ECONNRESET/)).toBeNull()
  fireEvent.press(screen.getByText('Intentar de nuevo'))
  expect(onRetry).toHaveBeenCalledTimes(1)

  screen.rerender(<NetworkErrorScreen onRetry={onRetry} isRetrying />)
  fireEvent.press(screen.getByText('Cargando...'))
  expect(onRetry).toHaveBeenCalledTimes(1)
})
