import { act, render } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { WebViewProps } from '@/platform/webView/types'
import { WebSheetContent } from './WebSheetContent'

let mockPage: WebViewProps
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props
    return null
  },
}))

it('goes back in its page before it closes', () => {
  const onClose = jest.fn()
  const goBack = jest.fn()
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <WebSheetContent
        visible
        label="Club"
        bar={{ color: 'black', exit: 'back' }}
        source={{ uri: 'https://club.trevandal.test' }}
        onClose={onClose}
      />
    </SafeAreaInsetsContext>,
  )
  const press = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  mockPage.goBackRef!.current = goBack
  press()
  expect(goBack).toHaveBeenCalled()
  expect(onClose).not.toHaveBeenCalled()

  mockPage.goBackRef!.current = null
  press()
  expect(onClose).toHaveBeenCalled()
})
