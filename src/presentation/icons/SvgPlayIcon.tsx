import { LineIcon, type IconProps } from './LineIcon'

export const SvgPlayIcon = (props: IconProps) => <LineIcon {...props} d="M7 4.5v15L19.5 12z" />
