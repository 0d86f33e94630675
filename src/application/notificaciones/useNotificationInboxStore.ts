import { create } from 'zustand'
import type { NotificationInboxItem } from '@/domain/entities/notificacion'
import { isRecord, readList, readNumber, readRecord, readText } from '@/shared/utils/read'
import { keepOnDevice } from '../common/keepOnDevice'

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
  /** Files a notification that the phone received. */
  addNotification: (notification: Pick<NotificationInboxItem, 'title' | 'body' | 'data'>) => Promise<void>
  markAsRead: (id: string) => void
  markAllAsRead: () => void
  deleteNotification: (id: string) => void
}

/** The notifications that reached the reader, kept on the device between starts. */
export const useNotificationInboxStore = create<InboxState>()((set, get) => ({
  notifications: [],
  deletedNoteIds: {},
  readNoteIds: {},
  storageHealthy: true,

  async addNotification(notification) {
    // The tap that starts the app comes before the stored inbox.
    await inboxRestored
    const now = Date.now()
    const { id: sentId, noteId: otherId } = notification.data
    const noteId = readText(sentId) || readText(otherId) || undefined
    const { notifications } = get()
    const isFiled = (other: NotificationInboxItem) =>
      other.noteId === noteId && now - Date.parse(other.receivedAt) < SAME_PUSH_MS
    if (readText(sentId) && notifications.some(isFiled)) return

    const item: NotificationInboxItem = {
      ...notification,
      id: `notif_${now}_${Math.random().toString(36).slice(2, 11)}`,
      receivedAt: new Date(now).toISOString(),
      read: false,
      source: 'push',
      noteId,
    }
    set({ notifications: keepLatest([item, ...notifications]) })
  },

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
}))

export const selectUnreadCount = ({ notifications }: Inbox) => notifications.filter(({ read }) => !read).length

export const keepLatest = (notifications: NotificationInboxItem[]) =>
  notifications.filter(({ receivedAt }) => Date.now() - Date.parse(receivedAt) < ITEM_LIFE_MS).slice(0, MAX_ITEMS)

export const pruneExpiredIds = (marks: Marks): Marks =>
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
  }
}

/** Settles once the inbox of the last start is back. */
export const inboxRestored = keepOnDevice(useNotificationInboxStore, 'notification-inbox-storage', {
  notifications: (stored) => keepLatest(readList(stored, readItem)),
  deletedNoteIds: readMarks,
  readNoteIds: readMarks,
})
