import { LineIcon, type IconProps } from './LineIcon'

export const BellIcon = (props: IconProps) => (
  <LineIcon {...props} d="M6 9.5a6 6 0 0 1 12 0c0 4.8 2 6 2 7.5H4c0-1.5 2-2.7 2-7.5zM9.8 20a2.3 2.3 0 0 0 4.4 0" />
)
