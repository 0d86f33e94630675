import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { ANALYTICS_CONSTANTS } from '@/shared/config/analyticsConstants'
import { useAnalyticsStore } from './useAnalyticsStore'

interface SectionMetricsOptions {
  sectionId: string
  sectionName: string
  enableEngagementScore?: boolean
  enableBounceDetection?: boolean
}

const NO_COUNTS = { articlesViewed: 0, articlesRead: 0, scrollEvents: 0, refreshEvents: 0, searchEvents: 0 }

const SCORE_PERIOD_MS = 10_000
const SCROLL_PAUSE_MS = 1000
const FULL_TIME_MS = 300_000

/** Counts what the reader does in a section during one visit, and hands over the sum when they leave. */
export function useSectionMetrics(options: SectionMetricsOptions) {
  const [visit] = useState(() => createSectionVisit(options))
  const metrics = useSyncExternalStore(visit.subscribe, visit.getMetrics)
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!isFocused) return
    visit.startSectionTracking()
    return visit.endSectionTracking
  }, [isFocused, visit])

  const { enableEngagementScore = true } = options
  useEffect(() => {
    if (!enableEngagementScore) return
    // Without a session there is no score to follow, and no reason to draw the screen again.
    const timer = setInterval(() => {
      if (useAnalyticsStore.getState().getCurrentSession()) visit.refresh()
    }, SCORE_PERIOD_MS)
    return () => clearInterval(timer)
  }, [enableEngagementScore, visit])

  return { ...visit, metrics }
}

export function createSectionVisit({
  sectionId,
  sectionName,
  enableEngagementScore = true,
  enableBounceDetection = true,
}: SectionMetricsOptions) {
  const listeners = new Set<() => void>()
  let counts = NO_COUNTS
  let entryTime = 0
  let timeSpent = 0
  let interactions = 0
  let lastScroll = 0

  const getTotalTimeSpent = () => (timeSpent = entryTime ? Date.now() - entryTime : timeSpent)

  function getCurrentEngagementScore() {
    if (!enableEngagementScore) return 0
    const presence = Math.min(40, (getTotalTimeSpent() / FULL_TIME_MS) * 40)
    const reading = Math.min(30, 10 * counts.articlesViewed + 15 * counts.articlesRead)
    return Math.round(presence + Math.min(30, 5 * interactions) + reading)
  }
  const isBounce = () =>
    enableBounceDetection &&
    getTotalTimeSpent() < ANALYTICS_CONSTANTS.BOUNCE_THRESHOLD &&
    interactions === 0 &&
    counts.articlesViewed === 0

  const measure = () => ({
    ...counts,
    totalTimeSpent: getTotalTimeSpent(),
    engagementScore: getCurrentEngagementScore(),
    bounceRate: isBounce(),
  })
  let metrics = measure()
  const refresh = () => {
    metrics = measure()
    listeners.forEach((tell) => tell())
  }
  const count = (counter: keyof typeof NO_COUNTS, weight = 1) => {
    interactions += weight
    counts = { ...counts, [counter]: counts[counter] + 1 }
    refresh()
  }

  return {
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    getMetrics: () => metrics,
    refresh,
    trackArticleViewed: () => count('articlesViewed'),
    trackArticleRead: () => count('articlesRead'),
    trackRefreshEvent: () => count('refreshEvents'),
    trackSearchEvent: () => count('searchEvents'),
    trackScrollEvent() {
      const now = Date.now()
      if (now - lastScroll < SCROLL_PAUSE_MS) return
      lastScroll = now
      count('scrollEvents', 0.1)
    },
    startSectionTracking() {
      if (!useAnalyticsStore.getState().getCurrentSession()) return
      entryTime = Date.now()
      timeSpent = interactions = 0
      counts = NO_COUNTS
      refresh()
    },
    endSectionTracking: () =>
      useAnalyticsStore
        .getState()
        .trackSectionEngagement({ sectionId, sectionName, entryTime, exitTime: Date.now(), ...measure() }),
    getTotalTimeSpent,
    getCurrentEngagementScore,
    isBounce,
    getSectionInfo: () => ({ sectionId, sectionName }),
    getInteractionCount: () => interactions,
  }
}
