import { LineIcon, type IconProps } from './LineIcon'

export const ShareIcon = (props: IconProps) => <LineIcon {...props} d="M21 3l-6.6 18-3.9-7.5L3 9.6zM21 3 10.5 13.5" />
