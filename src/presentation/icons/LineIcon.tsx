import { Path } from 'react-native-svg'
import { colors } from '../theme/colors'
import { ICON_SIZE, SVG_STROKE } from '../theme/layoutTokens'
import { Drawing } from './Drawing'

export interface IconProps {
  width?: number
  height?: number
  color?: string
  /** For filled drawings; those made of lines stay clear inside. */
  fill?: string
  strokeWidth?: number
}

/** A drawing of one path on a grid of 24 points. */
export function LineIcon({
  d,
  width = ICON_SIZE.lg,
  height = ICON_SIZE.lg,
  color = colors.black,
  strokeWidth = SVG_STROKE.default,
}: IconProps & { d: string }) {
  return (
    <Drawing width={width} height={height} viewBox="0 0 24 24">
      <Path d={d} fill="none" stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
    </Drawing>
  )
}
