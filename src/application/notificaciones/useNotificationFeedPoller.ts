import { useEffect } from 'react'
import { fetchNotificationFeed } from '@/infrastructure/api/notificationsApi'
import { appState } from '@/platform/appState'
import { log } from '@/shared/lib/log'
import { useNotificationInboxStore } from './useNotificationInboxStore'
import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

const FEED_POLL_INTERVAL_MS = 5 * 60_000

/** Reads what the newspaper has sent every five minutes, while the reader is there and wants notifications. */
export function useNotificationFeedPoller() {
  const isWanted = useNotificationPreferencesStore((state) => state.masterEnabled && !state.loading)

  useEffect(() => {
    if (!isWanted) return
    let timer: ReturnType<typeof setInterval> | undefined
    const follow = (state: string) => {
      clearInterval(timer)
      if (state !== 'active') return
      void poll()
      timer = setInterval(poll, FEED_POLL_INTERVAL_MS)
    }
    follow(appState.current())
    const stop = appState.subscribe(follow)
    return () => {
      stop()
      clearInterval(timer)
    }
  }, [isWanted])
}

async function poll() {
  try {
    const feed = await fetchNotificationFeed()
    const { sectionPreferences } = useNotificationPreferencesStore.getState()
    useNotificationInboxStore.getState().mergeRemoteNotifications(feed, sectionPreferences)
  } catch (error) {
    log.warn('[useNotificationFeedPoller] The inbox stays as it is', error)
  }
}
