import { LineIcon, type IconProps } from './LineIcon'

export const ChevronUpIcon = (props: IconProps) => <LineIcon {...props} d="M5 15l7-7 7 7" />
