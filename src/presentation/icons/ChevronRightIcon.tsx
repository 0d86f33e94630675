import { LineIcon, type IconProps } from './LineIcon'

export const ChevronRightIcon = (props: IconProps) => <LineIcon {...props} d="M9 5l7 7-7 7" />
