import { Path } from 'react-native-svg'
import { colors } from '../theme/colors'
import { ICON_SIZE } from '../theme/layoutTokens'
import { Drawing } from './Drawing'
import { LineIcon, type IconProps } from './LineIcon'

const filled = (d: string) =>
  function FilledIcon({ width = ICON_SIZE.lg, height = ICON_SIZE.lg, color = colors.black }: IconProps) {
    return (
      <Drawing width={width} height={height} viewBox="0 0 24 24">
        <Path d={d} fill={color} stroke={color} strokeWidth={1} strokeLinejoin="round" />
      </Drawing>
    )
  }

const lines = (d: string) =>
  function LinesIcon(props: IconProps) {
    return <LineIcon {...props} d={d} />
  }

export const PlayIcon = filled('M8 5v14l11-7z')
export const PauseIcon = filled('M6.5 5.5h3v13h-3zM14.5 5.5h3v13h-3z')
export const PreviousIcon = filled('M5.5 6h2v12h-2zM19 6v12L9.5 12z')
export const NextIcon = filled('M16.5 6h2v12h-2zM5 6v12l9.5-6z')
export const RewindIcon = filled('M11.5 6.5v11L3.5 12zM20.5 6.5v11l-8-5.5z')
export const FastForwardIcon = filled('M12.5 6.5v11l8-5.5zM3.5 6.5v11l8-5.5z')

export const ChevronDownIcon = lines('M5 9l7 7 7-7')
export const ListIcon = lines('M4 6h16M4 12h16M4 18h10')
export const ShuffleIcon = lines(
  'M3 7h4l9 10h4.5M3 17h4l2.5-2.8M13.5 9.8 16 7h4.5M18 4.5 20.5 7 18 9.5M18 14.5l2.5 2.5-2.5 2.5',
)
export const RepeatIcon = lines(
  'M4 11V9a3 3 0 0 1 3-3h12M20 13v2a3 3 0 0 1-3 3H5M16.5 3.5 19 6l-2.5 2.5M7.5 15.5 5 18l2.5 2.5',
)
export const MusicIcon = lines(
  'M9 18V6l10-2v12M9 18a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0zM19 16a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0z',
)
export const NewspaperIcon = lines(
  'M4 5h13v12a2 2 0 0 0 2 2H6a2 2 0 0 1-2-2zM17 9h4v8a2 2 0 0 1-2 2M7 9h7M7 12.5h7M7 16h4',
)
