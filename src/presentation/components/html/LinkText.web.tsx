import { Text, type GestureResponderEvent } from 'react-native'
import type { LinkTextProps } from './LinkText'

export function LinkText({ href, onPress, ...props }: LinkTextProps) {
  const follow = (event: GestureResponderEvent) => {
    const { ctrlKey, metaKey, shiftKey, button } = event.nativeEvent as unknown as MouseEvent
    // The browser opens a new tab or window by itself.
    if (ctrlKey || metaKey || shiftKey || button) return
    event.preventDefault()
    onPress()
  }
  return <Text {...props} {...({ href, role: 'link' } as object)} onPress={follow} />
}
