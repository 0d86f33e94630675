import { Pressable, type GestureResponderEvent } from 'react-native'
import type { PressableLinkProps } from './PressableLink'

export function PressableLink({ role, selected, onPress, ...props }: PressableLinkProps) {
  const semantics =
    role === 'tab'
      ? { role, 'aria-selected': selected }
      : { role: 'link', 'aria-current': selected ? 'page' : undefined }

  const follow = (event: GestureResponderEvent) => {
    const { ctrlKey, metaKey, shiftKey, button } = event.nativeEvent as unknown as MouseEvent
    // The browser opens a new tab or window by itself.
    if (ctrlKey || metaKey || shiftKey || button) return
    event.preventDefault()
    onPress()
  }

  return <Pressable {...props} {...(semantics as object)} onPress={follow} />
}
