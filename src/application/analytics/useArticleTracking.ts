import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { ANALYTICS_CONSTANTS } from '@/shared/config/analyticsConstants'
import { useAnalyticsStore } from './useAnalyticsStore'

const { COMPLETE_READ_THRESHOLD, MIN_READING_TIME, READING_INTERVAL_MS } = ANALYTICS_CONSTANTS

interface ArticleTrackingOptions {
  articleId: string
  articleType: string
  sectionId: string
  sectionName: string
  /** Begins by itself. */
  autoStart?: boolean
  enableScrollTracking?: boolean
  enableTimeTracking?: boolean
}

const NOT_STARTED = {
  isReading: false,
  hasStarted: false,
  hasCompleted: false,
  /** Milliseconds, in steps of one tick. */
  readingTime: 0,
  /** Percent of what can be scrolled. */
  scrollDepth: 0,
  /** In points. */
  maxScrollReached: 0,
}

/** Measures one reading of an article, while the newspaper's own analytics has a session. */
export function useArticleTracking({
  articleId,
  articleType,
  sectionId,
  sectionName,
  autoStart = true,
  enableScrollTracking = true,
  enableTimeTracking = true,
}: ArticleTrackingOptions) {
  const [readingState, setReadingState] = useState(NOT_STARTED)
  const latest = useRef(readingState)
  const scrollViewRef = useRef<ScrollView>(null)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)

  const update = (news: Partial<typeof NOT_STARTED>) => {
    latest.current = { ...latest.current, ...news }
    setReadingState(latest.current)
  }
  const stopTimer = () => clearInterval(timer.current)
  const startTimer = () => {
    stopTimer()
    if (!enableTimeTracking) return
    const startedAt = Date.now()
    timer.current = setInterval(() => update({ readingTime: Date.now() - startedAt }), READING_INTERVAL_MS)
  }

  const startReading = () => {
    const { getCurrentSession, trackArticleView } = useAnalyticsStore.getState()
    if (!getCurrentSession()) return
    trackArticleView({ articleId, articleType, sectionId, sectionName, entryPoint: 'direct' })
    update({ isReading: true, hasStarted: true })
    startTimer()
  }
  const pauseReading = () => {
    update({ isReading: false })
    stopTimer()
  }
  const resumeReading = () => {
    update({ isReading: true })
    startTimer()
  }
  const markAsCompleted = () => {
    if (latest.current.hasCompleted) return
    update({ hasCompleted: true, isReading: false })
    stopTimer()
  }

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const scrollable = contentSize.height - layoutMeasurement.height
    if (!enableScrollTracking || scrollable <= 0) return
    const scrollDepth = Math.min(100, Math.max(0, (contentOffset.y / scrollable) * 100))
    update({ scrollDepth, maxScrollReached: Math.max(contentOffset.y, latest.current.maxScrollReached) })
    if (scrollDepth >= COMPLETE_READ_THRESHOLD * 100) markAsCompleted()
  }

  const begin = useEffectEvent(startReading)
  const { hasStarted } = readingState
  useEffect(() => {
    if (autoStart && !hasStarted) begin()
  }, [autoStart, hasStarted, enableTimeTracking, articleId, articleType, sectionId, sectionName])

  // One article is reported once, by what it was called when it was opened.
  const describe = useEffectEvent(() => ({
    article_id: articleId,
    section: sectionName || sectionId || 'unknown',
    article_type: articleType,
  }))
  useEffect(() => {
    const left = describe()
    return () => {
      const { readingTime, scrollDepth, hasCompleted } = latest.current
      if (readingTime < MIN_READING_TIME) return
      void ga4Bridge.logArticleRead({
        ...left,
        read_time_sec: Math.round(readingTime / 1000),
        scroll_depth: scrollDepth,
        is_complete_read: hasCompleted,
      })
    }
  }, [articleId])
  useEffect(() => stopTimer, [])

  return {
    readingState,
    startReading,
    pauseReading,
    resumeReading,
    markAsCompleted,
    handleScroll,
    scrollViewRef,
    scrollToTop: () => scrollViewRef.current?.scrollTo({ y: 0, animated: true }),
    scrollToBottom: () => scrollViewRef.current?.scrollToEnd({ animated: true }),
    getReadingProgress: () => readingState.scrollDepth,
    getReadingTime: () => readingState.readingTime,
    isCompletelyRead: () => readingState.hasCompleted,
  }
}

export default useArticleTracking
