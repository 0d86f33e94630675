import type { ViewStyle } from 'react-native'
import type { pageSnapping as phoneSnapping } from './pageSnapping'

const css = (style: Record<string, string>) => style as ViewStyle

const scroller = { style: css({ scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' }) }
// Contained, so that drawing a page does not make the browser lay out and snap all of them again.
const page = css({ scrollSnapAlign: 'start', scrollSnapStop: 'always', contain: 'strict' })

/** The browser snaps to the pages themselves. */
export const pageSnapping: typeof phoneSnapping = () => ({ scroller, page })
