import { Path } from 'react-native-svg'
import { colors } from '../theme/colors'
import { ICON_SIZE } from '../theme/layoutTokens'
import { Drawing } from './Drawing'

/** The premium section's badge. */
export const PlusIcon = () => (
  <Drawing width={ICON_SIZE.sm} height={ICON_SIZE.sm} viewBox="0 0 18 18">
    <Path d="M9 1a8 8 0 1 0 0 16A8 8 0 0 0 9 1z" fill={colors.kestramo} />
    <Path d="M9 5v8M5 9h8" stroke={colors.oscuroMain} strokeWidth={2.4} />
  </Drawing>
)
