import type { ComponentType } from 'react'
import type { PressableProps, TextProps } from 'react-native'

interface LinkProps {
  /** Where it leads, as the page's address in a browser, in which it is a real link that opens in a new tab as well. */
  href?: string
  onPress: () => void
}

export interface PressableLinkProps extends LinkProps, Omit<PressableProps, 'role' | 'onPress'> {
  href: string
  role?: 'button' | 'tab'
  /** It leads to the screen that is open. */
  selected?: boolean
}

export interface LinkTextProps extends LinkProps, Omit<TextProps, 'onPress'> {}

/** Moves the reader inside the app. */
export type PressableLinkComponent = ComponentType<PressableLinkProps>

/** A link among the words of a text. */
export type LinkTextComponent = ComponentType<LinkTextProps>
