import { Pressable, type PressableProps } from 'react-native'

export interface PressableLinkProps extends Omit<PressableProps, 'role' | 'onPress'> {
  /** Where it leads, as the page's address in a browser. */
  href: string
  onPress: () => void
  role?: 'button' | 'tab'
  /** It leads to the screen that is open. */
  selected?: boolean
}

/** Moves the reader inside the app. In a browser it is a real link, which can be opened in a new tab. */
export function PressableLink({ href: _, role = 'button', selected, ...props }: PressableLinkProps) {
  return <Pressable role={role} aria-selected={selected} {...props} />
}
