import { LineIcon, type IconProps } from './LineIcon'

export const TextSizeIcon = (props: IconProps) => (
  <LineIcon {...props} d="M2.5 18.5 8 5l5.5 13.5M4.6 13.5h6.8M14.5 18.5l3.5-8.7 3.5 8.7M15.8 15.5h4.4" />
)
