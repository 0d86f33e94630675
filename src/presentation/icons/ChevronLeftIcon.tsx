import { LineIcon, type IconProps } from './LineIcon'

export const ChevronLeftIcon = (props: IconProps) => <LineIcon {...props} d="M15 5l-7 7 7 7" />
