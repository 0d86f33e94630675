import { Pressable, Text, type GestureResponderEvent } from 'react-native'
import type { LinkTextComponent, PressableLinkComponent } from './types'

const following = (onPress: () => void) => (event: GestureResponderEvent) => {
  const { ctrlKey, metaKey, shiftKey, button } = event.nativeEvent as unknown as MouseEvent
  // The browser opens a new tab or window by itself.
  if (ctrlKey || metaKey || shiftKey || button) return
  event.preventDefault()
  onPress()
}

export const PressableLink: PressableLinkComponent = ({ role, selected, onPress, ...props }) => {
  const semantics =
    role === 'tab'
      ? { role, 'aria-selected': selected }
      : { role: 'link', 'aria-current': selected ? 'page' : undefined }
  return <Pressable {...props} {...(semantics as object)} onPress={following(onPress)} />
}

export const LinkText: LinkTextComponent = ({ href, onPress, ...props }) => (
  <Text {...props} {...({ href, role: 'link' } as object)} onPress={following(onPress)} />
)
