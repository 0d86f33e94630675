import { useState } from 'react'

export interface TabView<T> {
  view: T
  change: (part: Partial<T>) => void
}

/** What the screen remembers of one tab while the reader looks at the other. */
export function useTabView<T extends object>(initial: T): TabView<T> {
  const [view, setView] = useState(initial)
  return { view, change: (part) => setView((held) => ({ ...held, ...part })) }
}

export const GLOBAL_VIEW = {
  /** Which two groups are shown: 0 for A and B. */
  pair: 0,
  /** The reader has opened the saved picks again. */
  isEditing: false,
}

export const FRIENDS_VIEW = {
  pair: 0,
  /** What stands in the fields. */
  invite: '',
  name: '',
  size: '',
  isCreating: false,
  isJoining: false,
  /** The pool made last in this visit. */
  createdId: null as string | null,
  /** The pool whose card is open. */
  expandedId: null as string | null,
}

export type GlobalView = TabView<typeof GLOBAL_VIEW>
export type FriendsView = TabView<typeof FRIENDS_VIEW>
