import { LineIcon, type IconProps } from './LineIcon'

export const ForwardArrowIcon = (props: IconProps) => <LineIcon {...props} d="M4.5 12h15M13 5.5l6.5 6.5-6.5 6.5" />
