import { act, render } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { modalManager } from '@/application/overlays/modalManager'
import type { WebViewProps } from '@/platform/webView/types'
import { WebSheetContent } from './WebSheetContent'

let mockPage: WebViewProps
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props
    return null
  },
}))

const onClose = jest.fn()
const show = () =>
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

it('goes back in its page before it closes', () => {
  const goBack = jest.fn()
  show()
  const press = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  mockPage.goBackRef!.current = goBack
  press()
  expect(goBack).toHaveBeenCalled()
  expect(onClose).not.toHaveBeenCalled()

  mockPage.goBackRef!.current = null
  press()
  expect(onClose).toHaveBeenCalled()
})

it('asks before its page opens another app, however often the page tries', () => {
  show()
  mockPage.onOutsideLink!('tel:+525512345678')
  mockPage.onOutsideLink!('market://details?id=otra.app')
  expect(modalManager.getSnapshot().prompts).toMatchObject([{ type: 'navigation.externalLinkConfirm' }])
})
