import { Path, Svg } from 'react-native-svg'
import { colors } from '../theme/colors'
import { SVG_STROKE } from '../theme/layoutTokens'

const DRAWINGS = { previous: 'M9.5 1.5 4 7l5.5 5.5', next: 'M4.5 1.5 10 7l-5.5 5.5' }

/** Points to a carousel's previous or next slide. */
export const SlideArrowIcon = ({ to }: { to: keyof typeof DRAWINGS }) => (
  <Svg width={14} height={14} viewBox="0 0 14 14">
    <Path
      d={DRAWINGS[to]}
      fill="none"
      stroke={colors.azulTrevandal}
      strokeWidth={SVG_STROKE.medium}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
