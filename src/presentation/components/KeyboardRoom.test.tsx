import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Dimensions, StyleSheet, Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { placeInWindow } from '../../../test/placeInWindow'
import { KeyboardRoom } from './KeyboardRoom'

const { width, height } = Dimensions.get('window')
const METRICS = { frame: { x: 0, y: 0, width, height }, insets: { top: 24, right: 0, bottom: 0, left: 0 } }
const KEYBOARD = 300
const TOP = 100

it.each([
  ['on a screen', 0],
  ['in a sheet, which is measured before it slides in', height],
])('gives up what the keyboard covers, and no more: %s', async (_, offset) => {
  placeInWindow(TOP - METRICS.insets.top + offset, height - TOP)
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <KeyboardRoom>
        <Text>Correo</Text>
      </KeyboardRoom>
    </SafeAreaProvider>,
  )
  const room = () => screen.getByText('Correo').parent!.parent!
  const layout = { x: 0, y: 0, width, height: height - TOP }
  await act(async () => {
    for (const view of screen.UNSAFE_getAllByType(View)) {
      if (view.props.onLayout) fireEvent(view, 'layout', { persist() {}, nativeEvent: { layout } })
    }
  })
  const endCoordinates = { screenX: 0, screenY: height - KEYBOARD, width, height: KEYBOARD }
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, endCoordinates }))
  expect(StyleSheet.flatten(room().props.style)).toMatchObject({ paddingBottom: KEYBOARD })
})
