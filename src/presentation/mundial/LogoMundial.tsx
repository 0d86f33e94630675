import { Circle, G, Path } from 'react-native-svg'
import { Drawing } from '@/presentation/icons/Drawing'
import { colors } from '@/presentation/theme/colors'

/** The tournament's ball in flight, with the year behind it. */
export function LogoMundial({ width, height }: { width: number; height: number }) {
  const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Drawing width={width} height={height} viewBox="0 0 80 34">
      <G {...line} strokeWidth={2.4}>
        <Path d="M2 9h13" stroke={colors.mexicoGreen} />
        <Path d="M0 17h12" stroke={colors.white} />
        <Path d="M2 25h13" stroke={colors.rojoMinuto} />
      </G>
      <Circle cx={30} cy={17} r={13.5} fill={colors.white} />
      <Path d="M30 11.5l5.2 3.8-2 6.1h-6.4l-2-6.1z" fill={colors.azulNavy} />
      <Path
        {...line}
        d="M30 11.5V4M35.2 15.3l7.6-2.2M33.2 21.4l4.6 6.4M26.8 21.4l-4.6 6.4M24.8 15.3l-7.6-2.2"
        stroke={colors.azulNavy}
        strokeWidth={1.5}
      />
      <Path
        {...line}
        d="M50 11.5c0-6 10-6 10 0 0 4.5-10 9-10 14.5h10.5M76 8.5c-6-2-9.5 4-9.5 11 0 9 10.5 9 10.5 1.5 0-6-8.5-7-10-1.5"
        stroke={colors.mundialAccentGold}
        strokeWidth={3.6}
      />
    </Drawing>
  )
}
