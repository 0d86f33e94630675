import type { ComponentType, PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type Step = [value: number, ms: number, easing?: 'in' | 'out' | 'linear']

interface RepeatingProps extends PropsWithChildren {
  property: 'opacity' | 'scale' | 'translateX' | 'translateY' | 'rotate'
  /** The value at the beginning of every round. Turns are in degrees. */
  from: number
  steps: Step[]
  /** It stays at the last value instead of beginning again. */
  once?: boolean
  isPaused?: boolean
  style?: StyleProp<ViewStyle>
}

/** Runs one property of a view through some steps, also while the app is busy. */
export type RepeatingComponent = ComponentType<RepeatingProps>
