import { Circle, Svg } from 'react-native-svg'
import { ProgressArc } from '@/platform/progressArc'
import { colors } from '@/presentation/theme/colors'

interface CircularProgressProps {
  size: number
  strokeWidth: number
  /** From 0 to 1. */
  progress: number
  color?: string
  backgroundColor?: string
}

/** A ring that fills clockwise from its top. */
export function CircularProgress({
  size,
  strokeWidth,
  progress,
  color = colors.azulIOS,
  backgroundColor = colors.overlayWhite20,
}: CircularProgressProps) {
  const radius = (size - strokeWidth) / 2
  const length = 2 * Math.PI * radius
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' }
  return (
    <Svg width={size} height={size} aria-hidden>
      <Circle {...circle} stroke={backgroundColor} />
      <ProgressArc
        {...circle}
        stroke={color}
        strokeLinecap="round"
        length={length}
        rest={length * (1 - progress)}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
    </Svg>
  )
}
