import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { openUrl } from '@/platform/openUrl'
import type { WebViewProps } from '@/platform/webView/types'
import { PrivatePage } from './PrivatePage'

let mockPage: WebViewProps
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props
    return null
  },
}))

const url = 'https://puebla.trevandal.test'
const onClose = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  render(<PrivatePage source={{ uri: url }} goBackRef={{ current: null }} onLeave={onClose} />)
})
afterEach(() => jest.useRealTimers())

const isHidden = () => screen.queryByText('Configurando privacidad...') !== null
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
const start = () => act(() => mockPage.onLoadStart!())
const finish = () => act(() => mockPage.onLoadEnd!())
const report = () => act(() => mockPage.onMessage!({ nativeEvent: { data: 'privacy-configured' } }))

it.each([
  ['its privacy script has run', report, 500],
  ['it has loaded', finish, 1500],
])('shows a page a while after %s', (_, happen, delay) => {
  start()
  happen()
  pass(delay - 1)
  expect(isHidden()).toBe(true)
  pass(1)
  expect(isHidden()).toBe(false)
})

it('does not show a page because the one before was ready', () => {
  report()
  finish()
  pass(400)
  start()
  pass(5000)
  expect(isHidden()).toBe(true)
})

it.each([
  ['lost', () => mockPage.onRenderProcessGone!({ nativeEvent: { didCrash: true } })],
  ['unreachable', () => mockPage.onError!({ nativeEvent: { description: 'net::ERR_FAILED' } })],
])('says that a page is %s, and loads it again from its first address', (_, happen) => {
  act(happen)
  finish()
  pass(5000)
  expect(screen.getByText('No se pudo cargar este contenido.')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Reintentar'))
  expect(isHidden()).toBe(true)
  expect(mockPage.source).toEqual({ uri: url })
})

it('closes before it hands a slow page to the browser', () => {
  const open = jest.spyOn(openUrl, 'open').mockRejectedValue(new Error('no browser'))
  fireEvent.press(screen.getByText('Abrir en navegador'))
  expect(onClose).toHaveBeenCalled()
  expect(open).toHaveBeenCalledWith(url)
})
