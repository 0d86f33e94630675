/** What a notification carries of the place that it leads to. */
export interface NotificationNavigationData {
  /** The article's. */
  id?: string
  url?: string
  /** true, or a text such as "True", for an opinion piece. */
  opinion?: unknown
  section?: string
}

/** One entry of the feed of sent notifications, under the names that the service gives. */
export interface NotificationFeedItem {
  /** A section's name. */
  title: string
  content: string
  idarticulo: string
  /** In seconds. */
  timestamp: number
  url: string
  imageurl: string
  /** To how many devices it went. */
  suscriptores: number
}

export interface NotificationInboxItem {
  id: string
  title: string
  body: string
  /** As it was sent. */
  data: Readonly<Record<string, unknown>>
  /** ISO time. */
  receivedAt: string
  read: boolean
  source: 'push' | 'feed'
  /** The article's id. */
  noteId?: string
  imageUrl?: string
  /** A feed entry's, in seconds. */
  serverTimestamp?: number
}

/** One row of the choice among sections. */
export interface NotifiableSection {
  key: string
  displayName: string
  icon: string
  /** Its place in the menu, from 1. */
  order: number
}

/** Section key → wanted or not. A section without a value is not muted. */
export type SectionPreferences = Readonly<Record<string, boolean>>

export interface NotificationPreferences {
  masterEnabled: boolean
  sections: SectionPreferences
}
