import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import type { StackOptions, StackScreenComponent } from './types'

export const stackOptions: StackOptions = {
  headerShown: false,
  // Keeps the covered screen laid out, so that its lists are where the reader left them on the way back.
  presentation: 'containedTransparentModal',
}

/** Hides a covered screen from eye, touch and keyboard while it keeps its layout. */
export const StackScreen: StackScreenComponent = ({ style, ...props }) => {
  const contentVisibility = useIsFocused() ? 'visible' : 'hidden'
  return <View style={[{ flex: 1 }, style, { contentVisibility } as object]} {...props} />
}
