import { Path, Rect, Svg } from 'react-native-svg'
import { colors } from '../theme/colors'
import type { IconProps } from './LineIcon'

/** A white drawing on a tile of its own colour. */
export const TileIcon = ({ d, width = 24, height = 24, color }: IconProps & { d: string }) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Rect width={24} height={24} rx={2} fill={color} />
    <Path d={d} fill="none" stroke={colors.white} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)
