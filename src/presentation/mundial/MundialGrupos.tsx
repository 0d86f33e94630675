import { FlashList } from '@shopify/flash-list'
import { StyleSheet, Text } from 'react-native'
import { useMundialStandings } from '@/application/mundial/useMundialStandings'
import type { WorldCupStanding } from '@/domain/entities/mundial'
import { heading } from '@/presentation/components/heading'
import { useDrawDistance } from '@/presentation/components/useDrawDistance'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, SPACING } from '@/presentation/theme/layoutTokens'
import { StandingsHeader, StandingsRow, withSign } from './StandingsRow'
import { TabContent } from './TabContent'

type GroupsListRow =
  | { type: 'header'; key: string; groupName: string }
  | { type: 'statsHeader'; key: string }
  | { type: 'row'; key: string; standing: WorldCupStanding; position: number }

const LETTERS = 'ABCDEFGHIJKL'
const COLUMNS = ['PJ', 'G', 'E', 'P', 'DG', 'Pts']

/** The table of each group. Letters and places follow the service's order alone. */
const rowsOf = (standings: WorldCupStanding[][]) =>
  standings.slice(0, LETTERS.length).flatMap((group, i): GroupsListRow[] => [
    { type: 'header', key: `h_${i}`, groupName: `Grupo ${LETTERS[i]}` },
    { type: 'statsHeader', key: `sh_${i}` },
    ...group.map((standing, place) => ({
      type: 'row' as const,
      key: `r_${standing.team.id}`,
      standing,
      position: place + 1,
    })),
  ])

export function MundialGrupos() {
  const { standings, isLoading, error, refetch } = useMundialStandings()
  const drawDistance = useDrawDistance()
  return (
    <TabContent loading={isLoading} error={error} onRetry={refetch} failure="No pudimos cargar los grupos.">
      {standings.length > 0 && (
        <FlashList
          data={rowsOf(standings)}
          keyExtractor={({ key }) => key}
          getItemType={({ type }) => type}
          renderItem={({ item }) => <GroupsRow row={item} />}
          drawDistance={drawDistance}
          contentContainerStyle={styles.list}
        />
      )}
    </TabContent>
  )
}

function GroupsRow({ row }: { row: GroupsListRow }) {
  if (row.type === 'statsHeader') return <StandingsHeader titles={COLUMNS} />
  if (row.type === 'header') {
    return (
      <Text {...heading(2)} style={styles.group}>
        {row.groupName}
      </Text>
    )
  }
  const { team, all, goalsDiff, points } = row.standing
  const cells = [all.played, all.win, all.draw, all.lose, withSign(goalsDiff), points]
  return <StandingsRow position={row.position} team={team} cells={cells} />
}

const styles = StyleSheet.create({
  list: { paddingBottom: SPACING.xxl },
  group: {
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    backgroundColor: colors.azulTrevandal,
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.sm,
  },
})
