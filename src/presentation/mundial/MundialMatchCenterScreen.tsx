import { StackActions, type NavigationProp, type RouteProp } from '@react-navigation/native'
import { useMatchCenter } from '@/application/mundial/useMatchCenter'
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
  const { fixture, error, refetch, ...reports } = useMatchCenter(route.params.fixtureId)

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack()
    // A link opens the match alone.
    else navigation.dispatch(StackActions.replace('MundialHub'))
  }

  const sections = <MatchSections {...reports} onGoHome={() => handleNavigate('Home', navigation)} />
  return (
    <>
      <MatchBackBar title="Centro de Partido" onBack={goBack} />
      {fixture && <MatchCard fixture={fixture} />}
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
