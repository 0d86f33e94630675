import { createNavigationContainerRef, NavigationContainer, type LinkingOptions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { linking } from './linking'

const mockLinking = Linking
let mockArrive: (event: { url: string }) => void
// Only the app's own address needs the build's settings.
jest.mock('expo-linking', () => ({
  createURL: (path: string) => `app:/${path}`,
  getInitialURL: () => mockLinking.getInitialURL(),
  addEventListener: (_: string, listener: typeof mockArrive) => {
    mockArrive = listener
    return { remove: () => {} }
  },
}))

const Stack = createNativeStackNavigator()
const Front = () => <Text>Portada</Text>
const Section = () => <Text>Cultura</Text>
const Article = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>

async function start(ms = 2000) {
  jest.useFakeTimers()
  const late = new Promise<string>((resolve) => setTimeout(() => resolve('ruredezevuv://nota/una-nota'), ms))
  jest.spyOn(Linking, 'getInitialURL').mockReturnValue(late)
  const navigation = createNavigationContainerRef<{ Home: undefined; Seccion: undefined; NotaA: object }>()
  navigationService.setNavigationRef(navigation)
  render(
    <NavigationContainer ref={navigation} linking={linking as LinkingOptions<object>}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Front} />
        <Stack.Screen name="Seccion" component={Section} />
        <Stack.Screen name="NotaA" component={Article} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => jest.advanceTimersByTimeAsync(5000))
  return navigation
}

it('opens the link that started the app, also when a slow phone tells it late, or else the front page', async () => {
  await start()
  expect(screen.getByText('{"urlPath":"una-nota"}')).toBeOnTheScreen()
  screen.unmount()
  await start(60_000)
  expect(screen.getByText('Portada')).toBeOnTheScreen()
})

it('leads back from a second link to where the reader was', async () => {
  const navigation = await start()
  act(() => navigation.navigate('Home'))
  act(() => navigation.navigate('Seccion'))
  act(() => mockArrive({ url: 'ruredezevuv://nota/otra-nota' }))
  expect(screen.getByText('{"urlPath":"otra-nota"}')).toBeOnTheScreen()
  act(() => navigation.goBack())
  expect(navigation.getCurrentRoute()?.name).toBe('Seccion')
})
