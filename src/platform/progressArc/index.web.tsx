import { Circle } from 'react-native-svg'
import type { ProgressArcComponent } from './types'

/** For the page's own element; the library's types know no style. */
const smooth = { style: { transition: 'stroke-dashoffset 300ms ease-out' } }

export const ProgressArc: ProgressArcComponent = ({ length, rest, ...circle }) => (
  <Circle {...circle} {...smooth} strokeDasharray={length} strokeDashoffset={rest} />
)
