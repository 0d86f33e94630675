import { LineIcon, type IconProps } from './LineIcon'

export const MenuIcon = (props: IconProps) => <LineIcon {...props} d="M4 6.5h16M4 12h16M4 17.5h16" />
