import { LineIcon, type IconProps } from './LineIcon'

export const SvgHomeIcon = (props: IconProps) => (
  <LineIcon {...props} d="M3 11.5 12 4l9 7.5M5.5 9.5V20h13V9.5M9.8 20v-5.8h4.4V20" />
)
