import { sectionSlug } from '@/shared/utils/sectionSlug'
import { isSameSection } from './isSameSection'
import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

/** "Más Noticias" → "masnoticias", so that a title and a section's key compare whatever their accents. */
export const normalizeSection = (text: string) => sectionSlug(text).replace(/[^a-z\d]/g, '')

let mutedKeys: string[] = []

useNotificationPreferencesStore.subscribe(({ sectionPreferences }) => {
  mutedKeys = Object.keys(sectionPreferences)
    .filter((section) => sectionPreferences[section] === false)
    .map(normalizeSection)
    // Every text contains a blank one.
    .filter(Boolean)
})

interface IncomingNotification {
  request: { content: { title?: string | null } }
}

/** Whether a notification that arrives while the app is open is shown: not for sections the reader muted. */
export async function handleNotification(notification: IncomingNotification) {
  const title = normalizeSection(notification.request.content.title ?? '')
  const isMuted = title !== '' && mutedKeys.some((key) => isSameSection(key, title))
  const shown = useNotificationPreferencesStore.getState().masterEnabled && !isMuted
  return { shouldPlaySound: shown, shouldSetBadge: shown, shouldShowBanner: shown, shouldShowList: shown }
}
