import { LineIcon, type IconProps } from './LineIcon'

export const SvgCuentaIcon = (props: IconProps) => (
  <LineIcon {...props} d="M12 3.5a4.2 4.2 0 1 0 0 8.4 4.2 4.2 0 0 0 0-8.4zM4 20.5c.6-3.7 3.7-5.7 8-5.7s7.4 2 8 5.7" />
)
