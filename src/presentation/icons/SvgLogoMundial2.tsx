import { LineIcon, type IconProps } from './LineIcon'

/** The World Cup's ball. */
export const SvgLogoMundial2 = (props: IconProps) => (
  <LineIcon
    {...props}
    d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 8l3.8 2.8-1.5 4.5H9.7l-1.5-4.5zM12 8V3.2M15.8 10.8l4.6-1.5M14.3 15.3l2.8 3.9M9.7 15.3l-2.8 3.9M8.2 10.8 3.6 9.3"
  />
)
