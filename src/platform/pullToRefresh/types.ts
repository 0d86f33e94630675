import type { ComponentType, ReactNode } from 'react'
import type { RefreshControlProps } from 'react-native'

/** A scroll view's refresh control. */
export type RefreshGestureComponent = ComponentType<
  RefreshControlProps & {
    /** Stands over the top of the page where there is no such gesture. */
    button: ReactNode
  }
>
