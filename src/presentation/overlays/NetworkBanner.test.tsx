import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { network } from '@/platform/network'
import type { NetworkReading } from '@/platform/network/types'
import { NetworkBanner } from './NetworkBanner'

const wifi: NetworkReading = { isConnected: true, isInternetReachable: true, type: 'wifi', details: null }
const offline: NetworkReading = { isConnected: false, isInternetReachable: false, type: 'none', details: null }
const limited: NetworkReading = { ...wifi, isInternetReachable: false }
const mobile: NetworkReading = { ...wifi, type: 'cellular', details: { isConnectionExpensive: true } }

let change: (reading: NetworkReading) => void

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(network, 'subscribe').mockImplementation((listener) => {
    change = (reading) => act(() => listener(reading))
    return () => {}
  })
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <NetworkBanner />
    </SafeAreaInsetsContext>,
  )
})
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

it('says what is wrong for five seconds after each change', () => {
  change(wifi)
  expect(screen.toJSON()).toBeNull()
  change(offline)
  expect(screen.getByText('Sin conexión a internet')).toBeOnTheScreen()

  wait(4000)
  change(limited)
  wait(4000)
  expect(screen.getByText('Conexión limitada')).toBeOnTheScreen()
  wait(1500)
  expect(screen.toJSON()).toBeNull()

  change(mobile)
  expect(screen.getByText('Conexión de datos móviles')).toBeOnTheScreen()
  change(wifi)
  expect(screen.toJSON()).toBeNull()
})

it('stays closed until the connection changes again', () => {
  change(offline)
  fireEvent.press(screen.getByLabelText('Cerrar banner de red'))
  wait(500)
  expect(screen.toJSON()).toBeNull()
  change({ ...offline })
  expect(screen.toJSON()).toBeNull()
  change(limited)
  expect(screen.getByText('Conexión limitada')).toBeOnTheScreen()
})
