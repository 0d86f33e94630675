import { ScrollView, StyleSheet, Text, View } from 'react-native'
import type { FixtureStatistics } from '@/domain/entities/mundial'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { getMatchStatLabel } from './matchLabels'

/** The numbers of both teams, side by side. */
export function MatchStats({ home, away }: { home: FixtureStatistics; away: FixtureStatistics }) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {home.statistics.map(({ type, value }) => (
        <View key={type} style={styles.row}>
          <Text style={styles.value}>{value ?? '-'}</Text>
          <Text style={styles.label}>{getMatchStatLabel(type)}</Text>
          <Text style={styles.value}>{away.statistics.find((other) => other.type === type)?.value ?? '-'}</Text>
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: SPACING.xxl },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderSutil,
  },
  value: {
    minWidth: 56,
    color: colors.gris90,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.md,
    textAlign: 'center',
  },
  label: {
    flex: 1,
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    textAlign: 'center',
  },
})
