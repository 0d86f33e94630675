import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AppState, Dimensions, Text } from 'react-native'
import { placeInWindow } from '../../../../test/placeInWindow'
import { LazyWebView } from './LazyWebView'

jest.mock('@/platform/webView', () => ({ WebView: 'WebView' }))

const HEIGHT = 400
const windowHeight = Dimensions.get('window').height
const appStateListeners = new Set<() => void>()
let isFocused = true
const focusListeners = new Set<() => void>()
const navigation = {
  isFocused: () => isFocused,
  addListener: (_event: string, listener: () => void) => {
    focusListeners.add(listener)
    return () => focusListeners.delete(listener)
  },
}

const place = (top: number) => placeInWindow(top, HEIGHT)
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
const page = () => screen.UNSAFE_queryByType('WebView' as never)
const setApp = (state: typeof AppState.currentState) =>
  act(() => {
    AppState.currentState = state
    appStateListeners.forEach((listener) => listener())
  })

beforeEach(() => {
  jest.useFakeTimers()
  isFocused = true
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    const tell = () => listener(AppState.currentState)
    appStateListeners.add(tell)
    return { remove: () => appStateListeners.delete(tell) } as never
  })
})
afterEach(() => void (AppState.currentState = 'active'))

function show(top: number) {
  place(top)
  render(
    <NavigationContext value={navigation as never}>
      <LazyWebView source={{ uri: 'https://video.test' }} placeholder={<Text>Espera</Text>} />
    </NavigationContext>,
  )
  wait(0)
}

it('loads a page once a tenth of it is in view, and drops it a while after it left', () => {
  show(windowHeight - HEIGHT / 10 + 1)
  expect(page()).toBeNull()
  expect(screen.getByText('Espera')).toBeOnTheScreen()

  place(windowHeight - HEIGHT / 10)
  wait(600)
  wait(0)
  const first = page()
  expect(first).not.toBeNull()

  place(-HEIGHT)
  wait(600 + 1499)
  place(0)
  wait(600)
  expect(page()).toBe(first)

  place(-HEIGHT)
  wait(600)
  wait(1500)
  expect(page()).toBeNull()
})

it('drops the page at once when the reader leaves the app, and loads it again on the return', () => {
  show(0)
  setApp('background')
  expect(page()).toBeNull()
  setApp('active')
  wait(0)
  expect(page()).not.toBeNull()
})

it('does not let a video play on below another screen', () => {
  show(0)
  isFocused = false
  act(() => focusListeners.forEach((listener) => listener()))
  wait(1500)
  expect(page()).toBeNull()
})

it('says so, for good, when the system killed the page', () => {
  show(0)
  fireEvent(page()!, 'renderProcessGone', { nativeEvent: { didCrash: true } })
  expect(screen.getByText('No se pudo cargar este contenido.')).toBeOnTheScreen()
  place(-HEIGHT)
  wait(5000)
  place(0)
  wait(5000)
  expect(page()).toBeNull()
})

it('loads a page in a low window too: half a phone, or a laptop', () => {
  const { window, screen: whole } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') }
  Dimensions.set({ window: { ...window, width: 1280, height: 800 }, screen: whole })
  show(0)
  expect(page()).not.toBeNull()
  act(() => Dimensions.set({ window, screen: whole }))
})
