import { Path } from 'react-native-svg'
import { colors } from '../theme/colors'
import type { IconProps } from './LineIcon'
import { Drawing } from './Drawing'

const INITIAL =
  'M203 890v118q0 23 7 29 8 6 28 6h523q23 0 30-7 6-6 6-31v-112q0-22-7-30-7-8-30-8h-76q-31 0-37-11-6-12-6-44v-589q0-16 5-23 5-7 19-7h8q66 0 102 19 35 18 50 66 16 47 17 134 1 26 8 32 7 6 32 6h77q27 0 34-7 7-6 7-33v-365q0-18-5-25-5-8-21-8h-945q-21 0-25 9-4 9-4 31v370q0 20 8 24 8 4 27 4h79q25 0 34-7 9-8 10-33 1-86 17-133 15-47 51-65 36-19 101-19h10q13 0 18 7 4 7 4 19v603q0 28-7 37-7 8-33 8h-86q-19 0-25 7-5 7-5 28'
const RULES = 'M0 1142h1000v86H0zM0 1268h1000v32H0z'

/** The newspaper's mark: the initial above the rules of its masthead. assets/art holds the same drawing for the icons. */
export const SvgIconoTrevandal = ({ width = 50, height = 50, color = colors.azulTrevandal }: IconProps) => (
  <Drawing width={width} height={height} viewBox="0 0 1000 1300">
    <Path d={INITIAL + RULES} fill={color} />
  </Drawing>
)
