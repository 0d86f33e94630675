import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

interface CoverableProps extends Omit<ViewProps, 'aria-hidden'> {
  /** Something stands over it: screen readers and the keyboard pass it by. */
  isCovered: boolean
  /** It stands over everything else itself: the keyboard goes on in it. */
  isCovering?: boolean
}

/** A layer of the app. */
export type CoverableComponent = ComponentType<CoverableProps>
