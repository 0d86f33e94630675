import { render } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared'
import { WebView } from '.'

let mockProps: any
jest.mock('react-native-webview', () => ({
  WebView: (props: object) => {
    mockProps = props
    return null
  },
}))

it.each([
  ['https://otro.test/a', true],
  ['about:blank', true],
  ['market://details?id=otra.app', false],
  ['whatsapp://send?text=hola', false],
  ['mailto:redaccion@trevandal.test', false],
])('lets a page go to %s: %s', async (url, isLoaded) => {
  // What the library does with an address by itself.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  const onOutsideLink = jest.fn()
  render(<WebView source={{ uri: 'https://puebla.trevandal.test' }} onOutsideLink={onOutsideLink} />)
  const load = jest.fn()
  const { originWhitelist, onShouldStartLoadWithRequest } = mockProps
  const decide = createOnShouldStartLoadWithRequest(load, originWhitelist, onShouldStartLoadWithRequest)
  decide({ nativeEvent: { url, lockIdentifier: 1 } } as never)
  expect(load).toHaveBeenCalledWith(isLoaded, url, 1)
  // Whatever the app does about a link would hold up the answer.
  expect(onOutsideLink).not.toHaveBeenCalled()
  await new Promise((resolve) => setTimeout(resolve))
  expect(onOutsideLink.mock.calls).toEqual(isLoaded ? [] : [[url]])
  expect(open).not.toHaveBeenCalled()
})
