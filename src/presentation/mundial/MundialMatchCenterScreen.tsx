import { StackActions, type NavigationProp, type RouteProp } from '@react-navigation/native'
import { useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMatchCenter } from '@/application/mundial/useMatchCenter'
import { findFixture, useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import type { WorldCupFixture } from '@/domain/entities/mundial'
import type { RootRouteParams } from '@/domain/entities/routes'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'
import { MatchBackBar } from './MatchBackBar'
import { MatchCard } from './MatchCard'
import { MatchSections } from './MatchSections'

interface MundialMatchCenterScreenProps {
  navigation: NavigationProp<RootRouteParams>
  route: RouteProp<RootRouteParams, 'MundialMatchCenter'>
}

/** One match: its score, what happened, who plays, and the numbers. */
export default function MundialMatchCenterScreen({ navigation, route }: MundialMatchCenterScreenProps) {
  const { fixtureId } = route.params
  const fixture = useMundialLiveStore((state) => findFixture(state, fixtureId))
  // The reader's tap is answered with the match, which is known; the rest is drawn right after.
  const isOpen = useDeferredValue(true, false)

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack()
    // A link opens the match alone.
    else navigation.dispatch(StackActions.replace('MundialHub'))
  }

  return (
    <>
      <MatchBackBar title="Centro de Partido" onBack={goBack} />
      {fixture && <Score fixture={fixture} />}
      {isOpen && (
        <Reports
          fixtureId={fixtureId}
          hasCard={fixture !== undefined}
          onGoHome={() => handleNavigate('Home', navigation)}
        />
      )}
    </>
  )
}

interface ReportsProps {
  fixtureId: number
  hasCard: boolean
  onGoHome: () => void
}

function Reports({ fixtureId, hasCard, onGoHome }: ReportsProps) {
  const { fixture, error, refetch, ...reports } = useMatchCenter(fixtureId)
  const sections = <MatchSections {...reports} onGoHome={onGoHome} />
  return (
    <>
      {!hasCard && (fixture || reports.isLoading) && <Score fixture={fixture} />}
      <ScreenContent
        loading={false}
        error={error}
        onRetry={refetch}
        failure="No pudimos cargar el partido."
        staleBanner={false}
        empty={sections}
      >
        {(fixture || reports.isLoading) && sections}
      </ScreenContent>
    </>
  )
}

/** Has its room before the match is there, or all below would move. */
const Score = ({ fixture }: { fixture: WorldCupFixture | null }) => (
  <View style={styles.score}>{fixture && <MatchCard fixture={fixture} />}</View>
)

// As high as a match with its result.
const styles = StyleSheet.create({ score: { minHeight: 67, justifyContent: 'flex-end' } })
