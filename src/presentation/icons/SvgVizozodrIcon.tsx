import { LineIcon, type IconProps } from './LineIcon'

export const SvgVizozodrIcon = (props: IconProps) => (
  <LineIcon {...props} d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM15.9 8.1l-2.4 5.4-5.4 2.4 2.4-5.4z" />
)
