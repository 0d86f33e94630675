import type { PropsWithChildren } from 'react'
import { KeyboardAvoidingView, ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { LAYOUT_HEIGHTS } from '@/presentation/theme/layoutTokens'
import { loginScreenStyles as styles } from './loginScreenStyles'

/** A screen to type in: it shrinks above the keyboard, and its buttons work while that is open. */
export const FormScreen = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={LAYOUT_HEIGHTS.keyboardAvoidingOffset}
    style={styles.container}
  >
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={style ?? styles.scrollContainer}
    >
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
)
