import type { PressableProps } from 'react-native'

/**
 * Names what a double tap does. A view with actions of its own no longer gets the screen reader's press, so that
 * "activate" has to be answered here.
 */
export function spokenActions(onPress: () => void, extra: { name: string; label: string }[] = []) {
  return {
    accessibilityActions: [{ name: 'activate', label: 'Leer artículo' }, ...extra],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === 'activate') onPress()
    },
  } satisfies Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'>
}
