import type { ComponentType } from 'react'
import type { CircleProps } from 'react-native-svg'

interface ProgressArcProps extends CircleProps {
  /** The whole circle. */
  length: number
  /** What of it is not drawn. */
  rest: number
}

/** The drawn part of a circle, which glides to its new length, also while the app is busy. */
export type ProgressArcComponent = ComponentType<ProgressArcProps>
