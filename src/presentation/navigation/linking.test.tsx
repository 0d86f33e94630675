import { NavigationContainer, type LinkingOptions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Linking, Text } from 'react-native'
import { linking } from './linking'

const mockLinking = Linking
// Only the app's own address needs the build's settings.
jest.mock('expo-linking', () => ({
  createURL: (path: string) => `app:/${path}`,
  getInitialURL: () => mockLinking.getInitialURL(),
  addEventListener: () => ({ remove: () => {} }),
}))

const Stack = createNativeStackNavigator()
const Front = () => <Text>Portada</Text>
const Article = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>

it('opens the link that started the app, however late a slow phone tells it', async () => {
  jest.useFakeTimers()
  const late = new Promise<string>((resolve) => setTimeout(() => resolve('ruredezevuv://nota/una-nota'), 2000))
  jest.spyOn(Linking, 'getInitialURL').mockReturnValue(late)
  render(
    <NavigationContainer linking={linking as LinkingOptions<object>}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Front} />
        <Stack.Screen name="NotaA" component={Article} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.getByText('{"urlPath":"una-nota"}')).toBeOnTheScreen()
})
