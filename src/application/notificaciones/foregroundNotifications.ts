import { useNotificationPreferencesStore } from './useNotificationPreferencesStore'

const keys = new Map<string, string>()

/** "Más Noticias" → "masnoticias", so that a title and a section's key compare whatever their accents. */
export function normalizeSection(text: string) {
  let key = keys.get(text)
  if (key === undefined) {
    key = text
      .toLowerCase()
      .trim()
      .normalize('NFD')
      .replace(/[^a-z0-9]/g, '')
    keys.set(text, key)
  }
  return key
}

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
  const isMuted = title !== '' && mutedKeys.some((key) => title.includes(key) || key.includes(title))
  const shown = useNotificationPreferencesStore.getState().masterEnabled && !isMuted
  return { shouldPlaySound: shown, shouldSetBadge: shown, shouldShowBanner: shown, shouldShowList: shown }
}
