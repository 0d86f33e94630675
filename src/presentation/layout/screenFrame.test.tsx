import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { NavigationStateListener } from '../navigation/NavigationStateListener'
import { ActiveSectionProvider } from '@/application/layout/ActiveSectionProvider'
import { useFrameStore, useFront, useScreenFrame } from '@/application/layout/screenFrame'

type Routes = { Tema: undefined; Nota: undefined; Portada: undefined }

const Stack = createNativeStackNavigator<Routes>()
const back = jest.fn()

function Tema() {
  const [visits, setVisits] = useState(0)
  useScreenFrame({ headerNote: { onBack: () => back(visits) }, title: 'tema', look: 'kestramo' })
  return <Text onPress={() => setVisits(visits + 1)}>otra vez</Text>
}
function Nota() {
  useScreenFrame({ headerNote: { onBack: () => {} }, title: 'nota' })
  useScreenFrame({ ad: { screen: 'nota' } })
  return null
}

let drawn = 0
function Bar() {
  const note = useFront('headerNote')
  const ad = useFront('ad')
  drawn++
  return <Text onPress={note?.onBack}>{[useFront('title'), ad?.screen, useFront('look')].join()}</Text>
}

it('follows the screen in front, there and back, and forgets a screen that is gone', async () => {
  const navigation = createNavigationContainerRef<Routes>()
  render(
    <NavigationContainer ref={navigation}>
      <ActiveSectionProvider>
        <NavigationStateListener />
        <Bar />
        <Stack.Navigator>
          <Stack.Screen name="Tema" component={Tema} />
          <Stack.Screen name="Nota" component={Nota} />
          <Stack.Screen name="Portada">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </ActiveSectionProvider>
    </NavigationContainer>,
  )
  await screen.findByText('tema,,kestramo')

  // What changes inside a screen's actions costs the bars nothing, and is what they run.
  const before = drawn
  act(() => screen.getByText('otra vez').props.onPress())
  expect(drawn).toBe(before)
  act(() => screen.getByText('tema,,kestramo').props.onPress())
  expect(back).toHaveBeenLastCalledWith(1)

  act(() => navigation.navigate('Nota'))
  expect(screen.getByText('nota,nota,')).toBeOnTheScreen()
  act(() => navigation.goBack())
  expect(screen.getByText('tema,,kestramo')).toBeOnTheScreen()
  act(() => navigation.reset({ routes: [{ name: 'Portada' }] }))
  expect(screen.getByText(',,')).toBeOnTheScreen()
  expect(useFrameStore.getState().frames).toEqual({})
})
