import { LineIcon, type IconProps } from './LineIcon'

export const ChevronDownIcon = (props: IconProps) => <LineIcon {...props} d="M5 9l7 7 7-7" />
