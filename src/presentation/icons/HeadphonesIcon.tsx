import { LineIcon, type IconProps } from './LineIcon'

export const HeadphonesIcon = (props: IconProps) => (
  <LineIcon
    {...props}
    d="M4 17v-4.5a8 8 0 0 1 16 0V17M4 14.5h2.2a1.3 1.3 0 0 1 1.3 1.3v3.4a1.3 1.3 0 0 1-1.3 1.3h-.9A1.3 1.3 0 0 1 4 19.2zM20 14.5h-2.2a1.3 1.3 0 0 0-1.3 1.3v3.4a1.3 1.3 0 0 0 1.3 1.3h.9a1.3 1.3 0 0 0 1.3-1.3z"
  />
)
