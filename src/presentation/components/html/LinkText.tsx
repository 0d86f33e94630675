import { Text, type TextProps } from 'react-native'

export interface LinkTextProps extends TextProps {
  /** Where it leads, as an address that a browser may open. */
  href?: string
  onPress: () => void
}

/** A link among the words of a text. In a browser it is a real one, which can be opened in a new tab. */
export const LinkText = ({ href: _, ...props }: LinkTextProps) => <Text accessibilityRole="link" {...props} />
