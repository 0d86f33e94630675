import type { NotificationFeedItem, NotificationInboxItem, SectionPreferences } from '@/domain/entities/notificacion'
import { isSameSection, sectionKeyOf } from './sectionKeys'
import { inboxRestored, keepLatest, pruneExpiredIds, useNotificationInboxStore } from './useNotificationInboxStore'

/** Brings what was sent while the phone was out of reach, except for what the reader has deleted or does not want. */
export async function mergeRemoteNotifications(feed: NotificationFeedItem[], sections: SectionPreferences) {
  await inboxRestored
  const { notifications, deletedNoteIds, readNoteIds } = useNotificationInboxStore.getState()
  const now = Date.now()
  const ids = new Set(notifications.map(({ id }) => id))
  // Of several items about one article, the oldest.
  const byNoteId = new Map(notifications.map((item) => [item.noteId, item]))
  const isMarked = (marks: typeof readNoteIds, noteId: string) => (marks[noteId] ?? 0) > now

  const toItem = (entry: NotificationFeedItem): NotificationInboxItem[] => {
    const { title, content, idarticulo: noteId, timestamp, url, imageurl } = entry
    const id = `notif_feed_${noteId}_${timestamp}`
    const known = noteId ? byNoteId.get(noteId) : undefined
    if (ids.has(id) || isMarked(deletedNoteIds, noteId)) return []
    if (known && (known.source === 'push' || known.body === content)) return []
    ids.add(id)
    return [
      {
        id,
        title,
        body: content,
        data: { id: noteId, section: title, ...(url && { url }) },
        receivedAt: new Date(timestamp * 1000).toISOString(),
        read: isMarked(readNoteIds, noteId),
        source: 'feed',
        noteId: noteId || undefined,
        imageUrl: imageurl || undefined,
      },
    ]
  }

  const added = feed.filter(({ title }) => isWanted(title, sections)).flatMap(toItem)
  const merged = keepLatest(
    [...notifications, ...added].sort((a, b) => Date.parse(b.receivedAt) - Date.parse(a.receivedAt)),
  )
  const isUnchanged = merged.length === notifications.length && merged.every((item, i) => item === notifications[i])
  if (isUnchanged) return
  useNotificationInboxStore.setState({
    notifications: merged,
    deletedNoteIds: pruneExpiredIds(deletedNoteIds),
    readNoteIds: pruneExpiredIds(readNoteIds),
  })
}

/** A reader who never chose among the sections gets them all; one who muted every one gets none. */
function isWanted(title: string, sections: SectionPreferences) {
  const keys = Object.keys(sections)
  return keys.length === 0 || keys.some((key) => sections[key] && isSameSection(key, sectionKeyOf(title)))
}
