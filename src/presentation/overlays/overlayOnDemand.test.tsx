import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { overlayOnDemand } from './overlayOnDemand'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const Sheet = () => <Text>Aquí está</Text>

it('asks for its code when first shown, and again until it arrives', async () => {
  const load = jest.fn(async () => Sheet)
  load.mockRejectedValueOnce(new Error('Failed to fetch'))
  const Overlay = overlayOnDemand<{ visible: boolean }>(load)

  render(<Overlay visible={false} />)
  expect(load).not.toHaveBeenCalled()

  screen.rerender(<Overlay visible />)
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByText('Aquí está')).toBeOnTheScreen()
  expect(load).toHaveBeenCalledTimes(2)
})
