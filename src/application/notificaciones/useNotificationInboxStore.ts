import { create } from 'zustand'
import type { NotificationFeedItem, NotificationInboxItem, SectionPreferences } from '@/domain/entities/notificacion'
import { isRecord, readList, readNumber, readRecord, readText } from '@/shared/utils/read'
import { sectionSlug } from '@/shared/utils/sectionSlug'
import { createGate, keepOnDevice } from '../common/keepOnDevice'
import { isSameSection } from './isSameSection'

const DAY_MS = 24 * 3_600_000
const MAX_ITEMS = 30
const ITEM_LIFE_MS = 7 * DAY_MS
/** Longer than an item's, or the feed would bring back what the reader has dealt with. */
const MARK_LIFE_MS = 8 * DAY_MS
/** A notification is filed when it arrives and again when it is tapped. */
const SAME_PUSH_MS = 15 * 60_000

/** An article's id → until when the mark holds. */
type Marks = Readonly<Record<string, number>>

export interface Inbox {
  /** Newest first. */
  notifications: NotificationInboxItem[]
  deletedNoteIds: Marks
  readNoteIds: Marks
}

interface InboxState extends Inbox {
  /** Whether the device keeps what the inbox holds. */
  storageHealthy: boolean
  unreadCount: number
  /** Files a notification that the phone received. */
  addNotification: (notification: Pick<NotificationInboxItem, 'title' | 'body' | 'data'>) => void
  /** Brings what was sent while the phone was out of reach, except for what the reader has deleted or does not want. */
  mergeRemoteNotifications: (feed: NotificationFeedItem[], sections: SectionPreferences) => void
  markAsRead: (id: string) => void
  markAllAsRead: () => void
  deleteNotification: (id: string) => void
  clearAll: () => void
  getNotification: (id: string) => NotificationInboxItem | undefined
  /** Gives how many went. */
  cleanupExpired: () => number
}

/** The notifications that reached the reader, kept on the device between starts. */
export const useNotificationInboxStore = create<InboxState>()((set, get) => ({
  notifications: [],
  deletedNoteIds: {},
  readNoteIds: {},
  storageHealthy: true,
  unreadCount: 0,

  addNotification: (notification) => whenRestored(() => set((inbox) => withPush(inbox, notification))),
  mergeRemoteNotifications: (feed, sections) => whenRestored(() => set((inbox) => withFeed(inbox, feed, sections))),

  markAsRead(id) {
    const { notifications, readNoteIds } = get()
    set({
      notifications: notifications.map((item) => (item.id === id ? { ...item, read: true } : item)),
      readNoteIds: { ...readNoteIds, ...marksOf(notifications.filter((item) => item.id === id)) },
    })
  },

  markAllAsRead() {
    const { notifications, readNoteIds } = get()
    set({
      notifications: notifications.map((item) => ({ ...item, read: true })),
      readNoteIds: { ...readNoteIds, ...marksOf(notifications) },
    })
  },

  deleteNotification(id) {
    const { notifications, deletedNoteIds } = get()
    set({
      notifications: notifications.filter((item) => item.id !== id),
      deletedNoteIds: { ...deletedNoteIds, ...marksOf(notifications.filter((item) => item.id === id)) },
    })
  },

  clearAll: () =>
    set(({ notifications, deletedNoteIds }) => ({
      notifications: [],
      deletedNoteIds: { ...deletedNoteIds, ...marksOf(notifications) },
    })),

  getNotification: (id) => get().notifications.find((item) => item.id === id),

  cleanupExpired() {
    const { notifications } = get()
    const kept = keepLatest(notifications)
    if (kept.length < notifications.length) set({ notifications: kept })
    return notifications.length - kept.length
  },
}))

// Whoever changes the list, the number follows it.
useNotificationInboxStore.subscribe(({ notifications, unreadCount }) => {
  const unread = notifications.filter(({ read }) => !read).length
  if (unread !== unreadCount) useNotificationInboxStore.setState({ unreadCount: unread })
})

function withPush(inbox: Inbox, notification: Pick<NotificationInboxItem, 'title' | 'body' | 'data'>): Partial<Inbox> {
  const now = Date.now()
  const { id: sentId, noteId: otherId } = notification.data
  const noteId = readText(sentId) || readText(otherId) || undefined
  const { notifications } = inbox
  const isFiled = (other: NotificationInboxItem) =>
    other.noteId === noteId && now - Date.parse(other.receivedAt) < SAME_PUSH_MS
  if (readText(sentId) && notifications.some(isFiled)) return inbox

  const item: NotificationInboxItem = {
    ...notification,
    id: `notif_${now}_${Math.random().toString(36).slice(2, 11)}`,
    receivedAt: new Date(now).toISOString(),
    read: false,
    source: 'push',
    noteId,
  }
  return { notifications: keepLatest([item, ...notifications]) }
}

function withFeed(inbox: Inbox, feed: NotificationFeedItem[], sections: SectionPreferences): Partial<Inbox> {
  const { notifications, deletedNoteIds, readNoteIds } = inbox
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
        serverTimestamp: timestamp,
      },
    ]
  }

  const added = feed.filter(({ title }) => isWanted(title, sections)).flatMap(toItem)
  const merged = keepLatest(
    [...notifications, ...added].sort((a, b) => Date.parse(b.receivedAt) - Date.parse(a.receivedAt)),
  )
  const isUnchanged = merged.length === notifications.length && merged.every((item, i) => item === notifications[i])
  if (isUnchanged) return inbox
  return {
    notifications: merged,
    deletedNoteIds: pruneExpiredIds(deletedNoteIds),
    readNoteIds: pruneExpiredIds(readNoteIds),
  }
}

/** A reader who never chose among the sections gets them all; one who muted every one gets none. */
function isWanted(title: string, sections: SectionPreferences) {
  const keys = Object.keys(sections)
  return keys.length === 0 || keys.some((key) => sections[key] && isSameSection(key, sectionSlug(title)))
}

const keepLatest = (notifications: NotificationInboxItem[]) =>
  notifications.filter(({ receivedAt }) => Date.now() - Date.parse(receivedAt) < ITEM_LIFE_MS).slice(0, MAX_ITEMS)

const pruneExpiredIds = (marks: Marks): Marks =>
  Object.fromEntries(Object.entries(marks).filter(([, until]) => until > Date.now()))

const marksOf = (items: NotificationInboxItem[]): Marks =>
  Object.fromEntries(items.flatMap(({ noteId }) => (noteId ? [[noteId, Date.now() + MARK_LIFE_MS]] : [])))

const readMarks = (stored: unknown) =>
  pruneExpiredIds(
    Object.fromEntries(Object.entries(readRecord(stored)).map(([id, until]) => [id, readNumber(until, 0)])),
  )

function readItem(stored: unknown): NotificationInboxItem | null {
  if (!isRecord(stored)) return null
  const receivedAt = readText(stored.receivedAt)
  const id = readText(stored.id)
  if (!id || !Date.parse(receivedAt)) return null
  return {
    id,
    title: readText(stored.title),
    body: readText(stored.body),
    data: readRecord(stored.data),
    receivedAt,
    read: stored.read === true,
    source: stored.source === 'feed' ? 'feed' : 'push',
    noteId: readText(stored.noteId) || undefined,
    imageUrl: readText(stored.imageUrl) || undefined,
    serverTimestamp: readNumber(stored.serverTimestamp),
  }
}

/** Settles once the inbox of the last start is back. */
export const inboxRestored = keepOnDevice(useNotificationInboxStore, 'notification-inbox-storage', {
  notifications: (stored) => keepLatest(readList(stored, readItem)),
  deletedNoteIds: readMarks,
  readNoteIds: readMarks,
})
/** The tap that starts the app comes before the stored inbox, which must not take its place. */
const whenRestored = createGate(inboxRestored)
