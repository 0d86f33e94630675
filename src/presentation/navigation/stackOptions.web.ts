import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

export const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // Keeps the covered screen laid out, so that its lists are where the reader left them on the way back.
  presentation: 'containedTransparentModal',
}
