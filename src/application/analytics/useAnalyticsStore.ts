import { create } from 'zustand'
import { appState } from '@/platform/appState'
import { createGate, keepOnDevice } from '@/application/common/keepOnDevice'
import type {
  AnalyticsEvent,
  AnalyticsSession,
  ArticleView,
  ScreenNavigation,
  SectionEngagement,
} from '@/domain/entities/analytics'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { ANALYTICS_CONSTANTS } from '@/shared/config/analyticsConstants'
import { log } from '@/shared/lib/log'
import { createUuid } from '@/shared/utils/createUuid'
import { isRecord, readList, readNumber } from '@/shared/utils/read'
import { AnalyticsService } from './AnalyticsService'

const { DEFAULT_SYNC_INTERVAL, MAX_PENDING_EVENTS, MAX_RETRY_ATTEMPTS } = ANALYTICS_CONSTANTS

interface AnalyticsState {
  currentSession: AnalyticsSession | null
  /** Oldest first. */
  pendingEvents: AnalyticsEvent[]
  isEnabled: boolean
  debugMode: boolean
  syncInterval: number
  isOnline: boolean
  lastSyncTime: number
  failedSyncAttempts: number
  lastTrackedScreen: string | null
  startSession: () => Promise<void>
  endSession: () => void
  trackArticleView: (view: ArticleView) => void
  trackScreenView: (screen: string, section?: string) => void
  trackNavigation: (navigation: ScreenNavigation) => void
  trackSectionEngagement: (engagement: SectionEngagement) => void
  addEvent: (event: AnalyticsEvent) => void
  flushEvents: () => void
  syncPendingEvents: () => Promise<void>
  enableAnalytics: () => void
  disableAnalytics: () => void
  toggleDebugMode: () => void
  getCurrentSession: () => AnalyticsSession | null
  getPendingEventsCount: () => number
  getSessionDuration: () => number
}

/**
 * The newspaper's own analytics. It records only while there is a session, and nothing starts one yet: whoever does
 * brings it to life.
 */
export const useAnalyticsStore = create<AnalyticsState>((set, get) => {
  /** Records belong to a session; without one, or switched off, there is nothing to record for. */
  const inSession = (record: (sessionId: string) => void) => {
    const { isEnabled, currentSession } = get()
    if (isEnabled && currentSession) record(currentSession.sessionId)
  }

  return {
    currentSession: null,
    pendingEvents: [],
    isEnabled: true,
    debugMode: false,
    syncInterval: DEFAULT_SYNC_INTERVAL,
    isOnline: true,
    lastSyncTime: 0,
    failedSyncAttempts: 0,
    lastTrackedScreen: null,

    async startSession() {
      try {
        await restored
        const service = AnalyticsService.getInstance()
        const deviceId = await service.getDeviceId()
        const currentSession = {
          sessionId: createUuid(),
          deviceId,
          platform: service.getPlatform(),
          appVersion: service.getAppVersion(),
          sessionStart: Date.now(),
        }
        set({ currentSession })
      } catch (error) {
        log.error('[AnalyticsStore] Failed to start session', error)
      }
    },

    endSession() {
      const { currentSession } = get()
      if (!currentSession) return
      const sessionEnd = Date.now()
      const sessionDuration = sessionEnd - currentSession.sessionStart
      set({ currentSession: { ...currentSession, sessionEnd, sessionDuration } })
      void get().syncPendingEvents()
    },

    trackArticleView: (view) =>
      inSession((sessionId) =>
        get().addEvent({
          interactionId: createUuid(),
          sessionId,
          ...view,
          viewStartTime: Date.now(),
          scrollDepth: 0,
          maxScrollReached: 0,
          isCompleteRead: false,
          sharesCount: 0,
          commentsViewed: false,
          relatedArticlesViewed: 0,
        }),
      ),

    trackScreenView: (screen, section) =>
      inSession(() => {
        set({ lastTrackedScreen: screen })
        void ga4Bridge.logScreenView({ screen_name: screen, screen_class: screen, ...(section && { section }) })
      }),

    trackNavigation: (navigation) =>
      inSession((sessionId) => {
        get().addEvent({ eventId: createUuid(), sessionId, ...navigation })
        set({ lastTrackedScreen: navigation.toScreen })
      }),

    trackSectionEngagement: (engagement) =>
      inSession((sessionId) =>
        get().addEvent({
          sessionId,
          ...engagement,
          entryTime: engagement.entryTime ?? Date.now(),
          totalTimeSpent: engagement.totalTimeSpent ?? 0,
          articlesViewed: engagement.articlesViewed ?? 0,
          articlesRead: engagement.articlesRead ?? 0,
          scrollEvents: engagement.scrollEvents ?? 0,
          refreshEvents: engagement.refreshEvents ?? 0,
          searchEvents: engagement.searchEvents ?? 0,
          bounceRate: engagement.bounceRate ?? false,
          engagementScore: engagement.engagementScore ?? 0,
        }),
      ),

    addEvent: (event) =>
      whenRestored(() => set({ pendingEvents: [...get().pendingEvents, event].slice(-MAX_PENDING_EVENTS) })),

    flushEvents: () => whenRestored(() => set({ pendingEvents: [] })),

    async syncPendingEvents() {
      const { isOnline, pendingEvents: sent } = get()
      if (!isOnline || !sent.length) return
      if (await AnalyticsService.getInstance().syncEvents(sent)) {
        // What was recorded meanwhile goes with the next one.
        const pendingEvents = get().pendingEvents.filter((event) => !sent.includes(event))
        set({ pendingEvents, lastSyncTime: Date.now(), failedSyncAttempts: 0 })
        return
      }
      const attempt = get().failedSyncAttempts + 1
      set({ failedSyncAttempts: attempt })
      log.error('[AnalyticsStore] Sync failed', { attempt, error: new Error('Sync failed') })
      if (attempt >= MAX_RETRY_ATTEMPTS) get().flushEvents()
    },

    enableAnalytics: () => whenRestored(() => set({ isEnabled: true })),
    disableAnalytics: () => whenRestored(() => set({ isEnabled: false, pendingEvents: [], lastTrackedScreen: null })),
    toggleDebugMode: () => whenRestored(() => set({ debugMode: !get().debugMode })),
    getCurrentSession: () => get().currentSession,
    getPendingEventsCount: () => get().pendingEvents.length,

    getSessionDuration() {
      const { currentSession } = get()
      return currentSession ? (currentSession.sessionEnd ?? Date.now()) - currentSession.sessionStart : 0
    },
  }
})

const readFlag = (value: unknown) => (typeof value === 'boolean' ? value : undefined)

const restored = keepOnDevice(useAnalyticsStore, 'analytics-storage', {
  pendingEvents: (value) => readList(value, (event) => (isRecord(event) ? (event as AnalyticsEvent) : null)),
  isEnabled: readFlag,
  debugMode: readFlag,
  syncInterval: (value) => Math.max(1000, readNumber(value, DEFAULT_SYNC_INTERVAL)),
  lastSyncTime: readNumber,
  failedSyncAttempts: readNumber,
})
const whenRestored = createGate(restored)

let timer: ReturnType<typeof setInterval> | undefined

/** Sends what waits every few minutes, for as long as the reader is there and something waits. */
function keepSyncing() {
  clearInterval(timer)
  const { pendingEvents, syncInterval } = useAnalyticsStore.getState()
  if (!pendingEvents.length || appState.current() !== 'active') return
  timer = setInterval(() => {
    const { isEnabled, syncPendingEvents } = useAnalyticsStore.getState()
    if (isEnabled) void syncPendingEvents()
  }, syncInterval)
}

appState.subscribe(keepSyncing)
useAnalyticsStore.subscribe((state, before) => {
  const hasWork = state.pendingEvents.length > 0
  if (state.syncInterval !== before.syncInterval || hasWork !== before.pendingEvents.length > 0) keepSyncing()
})
