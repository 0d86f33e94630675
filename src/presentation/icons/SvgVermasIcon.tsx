import { LineIcon, type IconProps } from './LineIcon'

export const SvgVermasIcon = (props: IconProps) => (
  <LineIcon {...props} d="M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM16.75 13.5V20M13.5 16.75H20" />
)
