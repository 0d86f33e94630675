import { LineIcon, type IconProps } from './LineIcon'

export const SvgPodcastIcon = (props: IconProps) => (
  <LineIcon
    {...props}
    d="M12 3a3 3 0 0 0-3 3v5.5a3 3 0 0 0 6 0V6a3 3 0 0 0-3-3zM5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3M8.5 21h7"
  />
)
