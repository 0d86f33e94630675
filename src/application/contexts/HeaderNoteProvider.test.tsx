import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { HeaderNoteProvider, useHeaderNoteConfig, useHeaderNoteContext } from './HeaderNoteProvider'

type Routes = { Tema: undefined; Nota: undefined; Portada: undefined }

const Stack = createNativeStackNavigator<Routes>()
const onBack = () => {}

function Tema() {
  useHeaderNoteConfig({ onBack, section: 'tema' })
  return null
}
function Nota() {
  useHeaderNoteConfig({ onBack, section: 'nota' })
  return null
}
const Bar = () => <Text>{useHeaderNoteContext().headerNoteConfig?.section ?? 'ninguna'}</Text>

it('belongs to the screen that is shown, on the way there and on the way back', async () => {
  const navigation = createNavigationContainerRef<Routes>()
  render(
    <HeaderNoteProvider>
      <Bar />
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Tema" component={Tema} />
          <Stack.Screen name="Nota" component={Nota} />
          <Stack.Screen name="Portada">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </HeaderNoteProvider>,
  )
  await screen.findByText('tema')

  act(() => navigation.navigate('Nota'))
  expect(screen.getByText('nota')).toBeOnTheScreen()
  act(() => navigation.goBack())
  expect(screen.getByText('tema')).toBeOnTheScreen()

  // The screen that leaves for good does so after the next one has registered.
  act(() => navigation.reset({ routes: [{ name: 'Nota' }] }))
  expect(screen.getByText('nota')).toBeOnTheScreen()
  act(() => navigation.navigate('Portada'))
  expect(screen.getByText('ninguna')).toBeOnTheScreen()
})
