import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useMundialLiveStore } from '@/application/mundial/useMundialLiveStore'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { MatchBackBar } from '../MatchBackBar'
import { MundialHoy } from '../MundialHoy'
import { DEV_LIVE_FIXTURES, DEV_NEXT_FIXTURES, DEV_TODAY_FIXTURES } from './devToday'

/** The hub's first tab over fixed matches, two of them in play. The app registers no route for it. */
export default function MundialHoyDevScreen() {
  const navigation = useNavigation<NavigationHandle & { goBack: () => void }>()

  // Until then the tab would ask the service what is played today.
  const hasMatches = useMundialLiveStore(({ todayFixtures }) => todayFixtures.length > 0)

  useEffect(() => {
    const { setLiveFixtures, setTodayFixtures, setNextFixtures } = useMundialLiveStore.getState()
    setLiveFixtures(DEV_LIVE_FIXTURES)
    setTodayFixtures(DEV_TODAY_FIXTURES)
    setNextFixtures(DEV_NEXT_FIXTURES)
    return () => useMundialLiveStore.setState({ liveFixtures: [], todayFixtures: [], nextFixtures: [] })
  }, [])

  return (
    <ScreenErrorBoundary screenName="MundialHoyDevScreen">
      <MatchBackBar title="MundialHoy (DEV)" onBack={() => navigation.goBack()} />
      {hasMatches && (
        <MundialHoy onMatchPress={(fixtureId) => navigation.navigate('MundialMatchCenter', { fixtureId })} />
      )}
    </ScreenErrorBoundary>
  )
}
