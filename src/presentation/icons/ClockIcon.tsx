import { LineIcon, type IconProps } from './LineIcon'

export const ClockIcon = (props: IconProps) => (
  <LineIcon {...props} d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7v5l3.3 2" />
)
