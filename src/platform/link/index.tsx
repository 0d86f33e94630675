import { Pressable, Text } from 'react-native'
import type { LinkTextComponent, PressableLinkComponent } from './types'

export const PressableLink: PressableLinkComponent = ({ href: _, role = 'button', selected, ...props }) => (
  <Pressable role={role} aria-selected={selected} {...props} />
)

export const LinkText: LinkTextComponent = ({ href: _, ...props }) => <Text accessibilityRole="link" {...props} />
