import type { ViewStyle } from 'react-native'
import type { snapping as phoneSnapping } from './snapping'

const css = (style: Record<string, string | number>) => style as ViewStyle

const entry = css({ scrollSnapAlign: 'start' })
const onlyEntry = css({ scrollSnapAlign: 'start', scrollSnapStop: 'always' })

/** The browser snaps to the entries themselves. */
export const snapping: typeof phoneSnapping = ({ onePerFling, sideSpace }) => ({
  scroller: {
    style: css({ scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain', scrollPaddingLeft: sideSpace }),
  },
  entry: onePerFling ? onlyEntry : entry,
})
