import type { ComponentType } from 'react'
import type { ViewProps } from 'react-native'

/** The outermost view, inside which gestures are recognised. */
export type GestureRootComponent = ComponentType<ViewProps>
