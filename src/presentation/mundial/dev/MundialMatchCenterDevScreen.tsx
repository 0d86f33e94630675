import { useNavigation } from '@react-navigation/native'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { MatchBackBar } from '../MatchBackBar'
import { MatchCard } from '../MatchCard'
import { MatchSections } from '../MatchSections'
import { DEV_EVENTS_ARG_MEX, DEV_FIXTURE_ARG_MEX, DEV_LINEUPS_ARG_MEX, DEV_STATS_ARG_MEX } from './devMatch'

/** The match centre of a fixed match, for a look at it without the service. The app registers no route for it. */
export default function MundialMatchCenterDevScreen() {
  const navigation = useNavigation()
  return (
    <ScreenErrorBoundary screenName="MundialMatchCenterDevScreen">
      <MatchBackBar title="Centro de Partido (DEV)" onBack={() => navigation.goBack()} />
      <MatchCard fixture={DEV_FIXTURE_ARG_MEX} />
      <MatchSections events={DEV_EVENTS_ARG_MEX} lineups={DEV_LINEUPS_ARG_MEX} statistics={DEV_STATS_ARG_MEX} />
    </ScreenErrorBoundary>
  )
}
