import { Path, Rect, Svg } from 'react-native-svg'
import { colors } from '@/presentation/theme/colors'

/** The member's card. */
export const ClubCardIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 44 44" aria-hidden>
    <Rect x={6} y={11} width={32} height={22} rx={3} fill="none" stroke={colors.white} strokeWidth={2} />
    <Path d="M6 17.5h32M11 27h8" stroke={colors.white} strokeWidth={2.5} strokeLinecap="round" />
    <Path d="M29 23.5h5v5h-5z" fill={colors.kestramo} />
  </Svg>
)
