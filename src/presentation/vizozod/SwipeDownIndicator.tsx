import { StyleSheet, Text } from 'react-native'
import { Path } from 'react-native-svg'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import { Drawing } from '@/presentation/icons/Drawing'
import { colors } from '@/presentation/theme/colors'
import { FONT_SIZE, ICON_SIZE, SPACING } from '@/presentation/theme/layoutTokens'

interface SwipeDownIndicatorProps {
  color?: string
  /** Of the icon. */
  size?: number
}

const APPEARING: Step[] = [[0.9, 500]]
const MOVING: Step[] = [
  [20, 600, 'out'],
  [20, 150],
  [0, 450, 'in'],
  [0, 300],
]
/** Longer than the movement, so that the two never fall into step. */
const pulsing = (low: number): Step[] => [
  [1, 750],
  [low, 450],
  [1, 300],
  [1, 300],
]
const SHRINKING = pulsing(0.9)
const FADING = pulsing(0.6)

/** Tells the reader that the feed goes on below. */
export function SwipeDownIndicator({ color = colors.white, size = ICON_SIZE.xxl }: SwipeDownIndicatorProps) {
  return (
    <Repeating property="opacity" from={0} steps={APPEARING} once>
      <Repeating property="translateY" from={0} steps={MOVING}>
        <Repeating property="scale" from={1} steps={SHRINKING}>
          <Repeating property="opacity" from={1} steps={FADING} style={styles.hint}>
            <Drawing width={size} height={size} viewBox="0 0 40 40">
              <Path d="M20 11V2.5M16 6l4-4 4 4" fill="none" stroke={color} strokeWidth={2} {...ROUND} />
              <Path d={HAND} fill={color} stroke={color} strokeWidth={1.5} {...ROUND} />
            </Drawing>
            <Text numberOfLines={2} style={[styles.text, { color }]}>
              {'SIGUE DESLIZANDO\nPARA ESTAR AL DÍA'}
            </Text>
          </Repeating>
        </Repeating>
      </Repeating>
    </Repeating>
  )
}

export default SwipeDownIndicator

const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const
const HAND =
  'M18 27V17a2 2 0 0 1 4 0v7l7 1.6a3 3 0 0 1 2.3 3.3L30.6 34a4 4 0 0 1-4 3.5h-5.2a5 5 0 0 1-3.8-1.8l-5.4-6.3a1.9 1.9 0 0 1 2.7-2.6z'

const styles = StyleSheet.create({
  hint: { alignItems: 'center', gap: SPACING.xs, paddingVertical: SPACING.xsLg },
  text: {
    // The app brings no such face: the reader's device chooses one without serifs.
    fontFamily: 'Inter_400Regular, sans-serif',
    fontSize: FONT_SIZE.sm,
    fontWeight: 'bold',
    textAlign: 'center',
  },
})
