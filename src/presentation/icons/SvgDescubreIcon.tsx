import { LineIcon, type IconProps } from './LineIcon'

export const SvgDescubreIcon = (props: IconProps) => (
  <LineIcon {...props} d="M5.5 8h13l1 12.5h-15zM8.5 11V7a3.5 3.5 0 0 1 7 0v4" />
)
