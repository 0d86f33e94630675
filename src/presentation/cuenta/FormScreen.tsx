import type { PropsWithChildren } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { KeyboardRoom } from '@/presentation/components/KeyboardRoom'
import { loginScreenStyles as styles } from './loginScreenStyles'

/** A screen to type in: it shrinks above the keyboard, and its buttons work while that is open. */
export const FormScreen = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <KeyboardRoom style={styles.container}>
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={style ?? styles.scrollContainer}
    >
      {children}
    </ScrollView>
  </KeyboardRoom>
)
