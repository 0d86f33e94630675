import { onlineManager } from '@tanstack/react-query'
import { act, renderAsync, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { LoadedScreen } from './LoadedScreen'
import { lazyScreen, type ScreenSource } from './screenSource'

const Fotos = () => <Text>Fotogalerías</Text>

let source: ScreenSource
const visit = () => renderAsync(<LoadedScreen source={source} />)

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation()
  const load = jest.fn(async () => ({ default: Fotos }))
  load.mockRejectedValueOnce(new Error('Loading module failed'))
  source = lazyScreen('FotosScreen', load)
})

it('names the connection when the code is missing, and asks again once it is back', async () => {
  onlineManager.setOnline(false)
  await visit()
  expect(screen.getByText('Sin conexión a internet')).toBeOnTheScreen()
  await act(async () => onlineManager.setOnline(true))
  expect(screen.getByText('Fotogalerías')).toBeOnTheScreen()
})

it('asks for missing code again at the next visit', async () => {
  await visit()
  expect(screen.getByText('No se pudo abrir esta sección')).toBeOnTheScreen()
  await screen.unmountAsync()
  await visit()
  expect(screen.getByText('Fotogalerías')).toBeOnTheScreen()
})
