import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { NavigationService } from './NavigationService'

const Stack = createNativeStackNavigator()
const Blank = () => null
const PLACES = [
  { screenName: 'Home', alias: 'inicio' },
  { screenName: 'LoginScreen', alias: 'login' },
  { screenName: 'Impreso', alias: 'edicion-impresa' },
]

function openApp() {
  const service = new NavigationService()
  const container = createNavigationContainerRef()
  service.setNavigationRef(container, {
    find: (name) => PLACES.find(({ screenName, alias }) => [screenName, alias].includes(name)),
    all: () => PLACES,
  })
  const start = () => {
    render(
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          {['Home', 'LoginScreen', 'Impreso'].map((name) => (
            <Stack.Screen key={name} name={name} component={Blank} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>,
    )
    service.setReady(true)
  }
  const stack = () => container.getRootState()?.routes.map(({ name }) => name)
  return { service, container, start, stack }
}

it('loses a move that comes too early, and keeps those who wait', () => {
  const { service, start, stack } = openApp()
  const [ready, given] = [jest.fn(), jest.fn()]
  service.onReady(ready)
  service.onReady(given)()
  expect(service.navigate('login')).toBe(false)

  start()
  expect(stack()).toEqual(['Home'])
  service.setReady(true)
  expect(ready).toHaveBeenCalledTimes(1)
  expect(given).not.toHaveBeenCalled()
  service.onReady(given)
  expect(given).toHaveBeenCalled()
})

it('opens places by any of their names, each once', () => {
  const { service, start, stack } = openApp()
  start()
  const go = (name: string, options?: object) => {
    let moved
    act(() => {
      moved = service.navigate(name, undefined, options)
    })
    return moved
  }
  expect(go('login')).toBe(true)
  expect(go('edicion-impresa')).toBe(true)
  expect(go('login', { replace: true, reset: true })).toBe(true)
  expect(stack()).toEqual(['Home', 'LoginScreen'])
  expect(service.getCurrentRouteName()).toBe('LoginScreen')

  expect(go('hemeroteca')).toBe(false)
  expect(go('jacarandas')).toBe(false)
  act(() => void service.reset('Home'))
  expect(stack()).toEqual(['Home'])
  expect(service.goBack()).toBe(true)
})

it('says so when the container refuses', () => {
  const { service, start, container } = openApp()
  start()
  const write = jest.spyOn(console, 'error').mockImplementation()
  const error = new Error('not mounted')
  jest.spyOn(container.current!, 'navigate').mockImplementation(() => {
    throw error
  })
  expect(service.navigate('login')).toBe(false)
  expect(write).toHaveBeenCalledWith('[NavigationService] Navigation failed:', error)
})
