import { LineIcon, type IconProps } from './LineIcon'

export const CloseIcon = (props: IconProps) => <LineIcon {...props} d="M6 6l12 12M18 6 6 18" />
