import { useRef, useState, type PropsWithChildren } from 'react'
import {
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Keeps what is typed in above the keyboard, wherever on the screen it stands: Android lays the keyboard over the app. */
export function KeyboardRoom({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { top: statusBar } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const place = useRef<View>(null)
  const [top, setTop] = useState(0)
  return (
    <View
      ref={place}
      collapsable={false}
      // Measured from below the status bar, while the keyboard tells its place in the whole window. A sheet is measured
      // before it slides in, one window further down.
      onLayout={() => place.current?.measureInWindow((_x, y) => setTop((y + statusBar) % height))}
      style={[styles.fill, style]}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
