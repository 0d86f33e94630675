import { LineIcon, type IconProps } from './LineIcon'

export const SvgHemeroteca = (props: IconProps) => (
  <LineIcon {...props} d="M3.5 5h17v4.5h-17zM5 9.5v10h14v-10M9.5 13.5h5" />
)
