import { LineIcon, type IconProps } from './LineIcon'

export const SvgFotoIcon = (props: IconProps) => (
  <LineIcon
    {...props}
    d="M3.5 5h17v14h-17zM3.5 16l5-5 4 4 2.5-2.5 5.5 5.5M15.5 8.3a.9.9 0 1 0 0 1.8.9.9 0 0 0 0-1.8z"
  />
)
