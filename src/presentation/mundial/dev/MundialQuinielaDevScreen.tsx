import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useQuinielaStore } from '@/application/mundial/quiniela/useQuinielaStore'
import { useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { MatchBackBar } from '../MatchBackBar'
import MundialQuiniela from '../quiniela/MundialQuiniela'
import { DEV_QUINIELA_GROUP_PREDICTIONS, DEV_QUINIELA_STANDINGS } from './devQuiniela'

const OVERRIDES = {
  standings: DEV_QUINIELA_STANDINGS,
  isAnonymous: false,
  disableSessionBootstrap: true,
  onSaveGroups: async () => {},
}

const NO_PICKS = {
  groupPredictions: [],
  savedGroupPredictions: [],
  predictionsSubmitted: false,
  predictionsHydrated: false,
  quinielaToken: null,
}

/** The prediction pool over fixed groups and complete picks. The app registers no route for it. */
export default function MundialQuinielaDevScreen() {
  const navigation = useNavigation()

  useEffect(() => {
    useMundialLiveStore.getState().setStandings(DEV_QUINIELA_STANDINGS)
    useQuinielaStore.setState({
      ...NO_PICKS,
      groupPredictions: DEV_QUINIELA_GROUP_PREDICTIONS,
      savedGroupPredictions: DEV_QUINIELA_GROUP_PREDICTIONS,
      predictionsHydrated: true,
      quinielaToken: 'una-quiniela-para-desarrollar',
    })
    return () => {
      useMundialLiveStore.getState().setStandings([])
      useQuinielaStore.setState(NO_PICKS)
    }
  }, [])

  return (
    <ScreenErrorBoundary screenName="MundialQuinielaDevScreen">
      <MatchBackBar title="MundialQuiniela (DEV)" onBack={() => navigation.goBack()} />
      <MundialQuiniela screenMockOverrides={OVERRIDES} />
    </ScreenErrorBoundary>
  )
}
