import { LineIcon, type IconProps } from './LineIcon'

export const SecurityIcon = (props: IconProps) => (
  <LineIcon {...props} d="M5.5 10.5h13v9.5h-13zM8.5 10.5V7.5a3.5 3.5 0 0 1 7 0v3M12 14v2.5" />
)
