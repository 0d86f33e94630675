import { StyleSheet, View } from 'react-native'
import { Repeating } from '@/platform/animation'
import type { Step } from '@/platform/animation/types'
import { colors } from '@/presentation/theme/colors'
import { RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

const PULSE: Step[] = [
  [0.3, 700],
  [1, 700],
]

/** Pulses while a match is played. */
export function LiveDot({ size = 6 }: { size?: number }) {
  return (
    <View accessible role="img" aria-label="Partido en vivo" style={styles.gap}>
      <Repeating property="opacity" from={1} steps={PULSE}>
        <View style={[styles.dot, { width: size, height: size }]} />
      </Repeating>
    </View>
  )
}

const styles = StyleSheet.create({
  gap: { marginRight: SPACING.xxs },
  dot: { borderRadius: RADIUS.full, backgroundColor: colors.rojoMinuto },
})
