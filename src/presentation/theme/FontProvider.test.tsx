import { act, render, screen } from '@testing-library/react-native'
import { useFonts } from 'expo-font'
import { Text } from 'react-native'
import { FontProvider, useAppFonts } from './FontProvider'

jest.mock('expo-font', () => ({ useFonts: jest.fn() }))

const facesAre = (loaded: boolean) => jest.mocked(useFonts).mockReturnValue([loaded, null])

function App() {
  return <Text>{useAppFonts().fontsLoaded ? 'con sus letras' : 'con letras del sistema'}</Text>
}

const gate = () => (
  <FontProvider>
    <App />
  </FontProvider>
)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('shows the app at once when the faces are there', () => {
  facesAre(true)
  render(gate())
  expect(screen.getByText('con sus letras')).toBeOnTheScreen()
})

test('waits three seconds for the faces, then goes on without them and takes them when they arrive', () => {
  facesAre(false)
  render(gate())
  act(() => jest.advanceTimersByTime(2999))
  expect(screen.queryByText(/con/)).toBeNull()

  act(() => jest.advanceTimersByTime(1))
  expect(screen.getByText('con letras del sistema')).toBeOnTheScreen()

  facesAre(true)
  screen.rerender(gate())
  expect(screen.getByText('con sus letras')).toBeOnTheScreen()
})
