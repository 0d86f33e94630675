import { StyleSheet, Text } from 'react-native'
import type { Score } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

export function ScoreBadge({ score: { home, away } }: { score: Score }) {
  return (
    <Text maxFontSizeMultiplier={1.4} style={styles.goals}>
      {home ?? '-'}
      <Text style={styles.separator}> - </Text>
      {away ?? '-'}
    </Text>
  )
}

const styles = StyleSheet.create({
  goals: { color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg },
  separator: { color: colors.gris60, fontFamily: FONT_FAMILY.regular },
})
