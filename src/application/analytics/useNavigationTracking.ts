import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { ScreenNavigation } from '@/domain/entities/analytics'
import { useAnalyticsStore } from './useAnalyticsStore'

interface NavigationTrackingOptions {
  screenName: string
  enableCoordinateTracking?: boolean
  enableTimeTracking?: boolean
}

type Context = Partial<
  Pick<ScreenNavigation, 'navigationMethod' | 'fromSection' | 'toSection' | 'fromArticleId' | 'toArticleId'>
>

/** Times a screen's visit and records the moves away from it. */
export function useNavigationTracking(options: NavigationTrackingOptions) {
  const [tracker] = useState(() => createNavigationTracker(options))
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) tracker.trackScreenEnter(tracker.getPreviousScreen())
  }, [isFocused, tracker])
  return tracker
}

function createNavigationTracker({
  screenName,
  enableCoordinateTracking = false,
  enableTimeTracking = true,
}: NavigationTrackingOptions) {
  let entryTime = 0
  let previousScreen = ''
  let tap: { x: number; y: number } | undefined

  const getCurrentScreenTime = () => (enableTimeTracking && entryTime ? Date.now() - entryTime : 0)
  const record = (fromScreen: string, toScreen: string, screenTime: number, context: Context = {}) =>
    useAnalyticsStore.getState().trackNavigation({
      timestamp: Date.now(),
      fromScreen,
      toScreen,
      screenTimeBeforeNavigation: screenTime,
      tapCoordinates: tap,
      ...context,
      navigationMethod: context.navigationMethod ?? 'tap',
    })

  return {
    trackScreenEnter(from: string) {
      entryTime = Date.now()
      if (from && from !== screenName) record(from, screenName, 0)
      previousScreen = screenName
    },
    trackScreenExit(target: string) {
      const screenTime = getCurrentScreenTime()
      if (target && screenTime > 0) record(screenName, target, screenTime)
      tap = undefined
    },
    trackNavigationWithContext(target: string, context?: Context) {
      record(screenName, target, getCurrentScreenTime(), context)
      tap = undefined
    },
    trackTapCoordinates(x: number, y: number) {
      if (enableCoordinateTracking) tap = { x, y }
    },
    getCurrentScreenTime,
    resetTracking() {
      entryTime = Date.now()
      tap = undefined
    },
    getScreenName: () => screenName,
    getPreviousScreen: () => previousScreen,
    getCurrentTapCoordinates: () => tap,
  }
}
