import { LineIcon, type IconProps } from './LineIcon'

export const SvgImpresoIcon = (props: IconProps) => (
  <LineIcon
    {...props}
    d="M3.5 4.5H17v14a1.8 1.8 0 0 0 1.8 1.8H5.3a1.8 1.8 0 0 1-1.8-1.8zM17 9h3.5v9.5a1.75 1.75 0 0 1-3.5 0M7 8.4h6.5M7 12.2h6.5M7 16h3.5"
  />
)
