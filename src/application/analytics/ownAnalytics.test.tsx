import { act, renderHook } from '@testing-library/react-native'
import { NavigationContext } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { AnalyticsService } from './AnalyticsService'
import { useAnalyticsStore } from './useAnalyticsStore'
import { useArticleTracking } from './useArticleTracking'
import { createSectionVisit } from './useSectionMetrics'

const first = useAnalyticsStore.getState()
const store = () => useAnalyticsStore.getState()
const engagement = (sectionId: string) => ({ sectionId, sectionName: sectionId })
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={{ isFocused: () => true, addListener: () => () => {} } as never}>
    {children}
  </NavigationContext>
)

beforeEach(() => {
  jest.useFakeTimers()
  useAnalyticsStore.setState(first, true)
})

it('records only in a session, and never more than a hundred', async () => {
  store().trackSectionEngagement(engagement('before'))
  await store().startSession()
  for (let i = 0; i <= 100; i++) store().trackSectionEngagement(engagement(String(i)))
  expect(store().pendingEvents).toHaveLength(100)
  expect(store().pendingEvents[0]).toMatchObject({ sectionId: '1', totalTimeSpent: 0 })
  store().disableAnalytics()
  store().trackSectionEngagement(engagement('after'))
  expect(store().getPendingEventsCount()).toBe(0)
})

it('keeps what was recorded while the rest was sent, and drops all after three failures', async () => {
  await store().startSession()
  store().trackSectionEngagement(engagement('old'))
  const sync = jest.spyOn(AnalyticsService.getInstance(), 'syncEvents').mockImplementationOnce(async () => {
    store().trackSectionEngagement(engagement('new'))
    return true
  })
  await store().syncPendingEvents()
  expect(store().pendingEvents).toMatchObject([{ sectionId: 'new' }])
  jest.spyOn(console, 'error').mockImplementation()
  sync.mockResolvedValue(false)
  for (const left of [1, 1, 0]) {
    await store().syncPendingEvents()
    expect(store().getPendingEventsCount()).toBe(left)
  }
})

it('reports an article that was read for three seconds, once, as the reader leaves it', async () => {
  const logArticleRead = jest.spyOn(ga4Bridge, 'logArticleRead')
  const read = (articleId: string) => ({ articleId, articleType: 'nota', sectionId: 'nacion', sectionName: 'Nación' })
  const dormant = renderHook(() => useArticleTracking(read('A')), { wrapper })
  act(() => jest.advanceTimersByTime(5000))
  dormant.unmount()
  expect(logArticleRead).not.toHaveBeenCalled()

  await store().startSession()
  const { result, unmount } = renderHook(() => useArticleTracking(read('B')), { wrapper })
  act(() => jest.advanceTimersByTime(3900))
  const scroll = { contentOffset: { y: 80 }, contentSize: { height: 200 }, layoutMeasurement: { height: 100 } }
  act(() => result.current.handleScroll({ nativeEvent: scroll } as never))
  unmount()
  expect(logArticleRead.mock.calls).toEqual([
    [
      {
        article_id: 'B',
        section: 'Nación',
        article_type: 'nota',
        read_time_sec: 3,
        scroll_depth: 80,
        is_complete_read: true,
      },
    ],
  ])
})

it('scores a visit by time, taps and reading', async () => {
  await store().startSession()
  const visit = createSectionVisit(engagement('vizozod'))
  visit.startSectionTracking()
  jest.advanceTimersByTime(5000)
  expect(visit.isBounce()).toBe(true)
  jest.advanceTimersByTime(600_000)
  expect(visit.getCurrentEngagementScore()).toBe(40)
  for (let i = 0; i < 12; i++) visit.trackArticleViewed()
  expect(visit.getCurrentEngagementScore()).toBe(100)
  visit.trackScrollEvent()
  visit.trackScrollEvent()
  expect(visit.getMetrics()).toMatchObject({ scrollEvents: 1, articlesViewed: 12, bounceRate: false })
})
