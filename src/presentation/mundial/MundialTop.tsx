import { ScrollView, StyleSheet, Text } from 'react-native'
import { useMundialStandings } from '@/application/mundial/useMundialStandings'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LETTER_SPACING, SPACING } from '@/presentation/theme/layoutTokens'
import { rankTeams } from './rankTeams'
import { StandingsHeader, StandingsRow, withSign } from './StandingsRow'
import { TabContent } from './TabContent'

/** The best teams of all groups in one table. */
export function MundialTop() {
  const { standings, isLoading, error, refetch } = useMundialStandings()
  return (
    <TabContent loading={isLoading} error={error} onRetry={refetch} failure="No pudimos cargar la tabla general.">
      {standings.length > 0 && (
        <ScrollView contentContainerStyle={styles.page}>
          <Text {...heading(2)} style={styles.title}>
            Tabla General
          </Text>
          <StandingsHeader first="#" titles={['PJ', 'GF', 'DG']} points="Pts" />
          {rankTeams(standings).map(({ team, all, goalsDiff, points }, i) => (
            <StandingsRow
              key={team.id}
              position={i + 1}
              team={team}
              cells={[all.played, all.goals.for, withSign(goalsDiff), points]}
            />
          ))}
        </ScrollView>
      )}
    </TabContent>
  )
}

const styles = StyleSheet.create({
  page: { paddingBottom: SPACING.xxl },
  title: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.gris05,
    color: colors.azulTrevandal,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.md,
    letterSpacing: LETTER_SPACING.uppercase,
    textTransform: 'uppercase',
  },
})
