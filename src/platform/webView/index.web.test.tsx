import { render } from '@testing-library/react-native'
import { WebView } from './index.web'
import type { WebViewProps } from './types'

beforeAll(() => {
  Object.assign(globalThis, { location: { origin: 'https://www.trevandal.test' } })
  Object.assign(window, { addEventListener: jest.fn(), removeEventListener: jest.fn() })
})

const frameOf = (source: WebViewProps['source']) =>
  render(<WebView source={source} />).UNSAFE_getByType('iframe' as never).props

it.each<[string, WebViewProps['source'], boolean]>([
  ['a page made from text', { html: '<p>Hola</p>' }, false],
  ['a page of our own server', { uri: 'https://www.trevandal.test/aviso-de-privacidad' }, false],
  ['another site', { uri: 'https://video.test/embed/1' }, true],
])('%s can never act as the app', (_name, source, keepsItsOrigin) => {
  const sandbox: string = frameOf(source).sandbox
  expect(sandbox).toContain('allow-scripts')
  expect(sandbox.includes('allow-same-origin')).toBe(keepsItsOrigin)
})

it.each(['javascript:alert(1)', 'data:text/html,hola', 'file:///etc/passwd', ''])('refuses the address "%s"', (uri) => {
  const onError = jest.fn()
  const onLoadEnd = jest.fn()
  const view = render(<WebView source={{ uri }} onError={onError} onLoadEnd={onLoadEnd} />)
  expect(view.UNSAFE_queryByType('iframe' as never)).toBeNull()
  expect(onError).toHaveBeenCalledTimes(1)
  expect(onLoadEnd).toHaveBeenCalledTimes(1)
})
