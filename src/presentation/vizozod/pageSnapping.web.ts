import type { ViewStyle } from 'react-native'
import type { pageSnapping as phoneSnapping } from './pageSnapping'

const css = (style: Record<string, string>) => style as ViewStyle

const scroller = { style: css({ scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' }) }
const page = css({ scrollSnapAlign: 'start', scrollSnapStop: 'always' })

/** The browser snaps to the pages themselves. */
export const pageSnapping: typeof phoneSnapping = () => ({ scroller, page })
