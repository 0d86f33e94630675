import type { ScrollViewProps, ViewStyle } from 'react-native'

export interface SnappingOptions {
  pitch: number
  /** A fling moves one entry, however fast. */
  onePerFling: boolean
  /** Empty room before the first and after the last entry, which centres the one at rest. */
  sideSpace: number
}

interface Snapping {
  scroller: ScrollViewProps
  entry?: ViewStyle
}

/** Lets a horizontal scroll view rest only at whole entries. */
export const snapping = ({ pitch, onePerFling }: SnappingOptions): Snapping => ({
  scroller: {
    snapToInterval: pitch,
    snapToAlignment: 'start',
    decelerationRate: 'fast',
    disableIntervalMomentum: onePerFling,
    bounces: false,
    overScrollMode: 'never',
  },
})
