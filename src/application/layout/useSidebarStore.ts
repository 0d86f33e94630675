import { create } from 'zustand'
import type { MenuGroup } from '@/domain/entities/menu'

interface SidebarState {
  /** False as soon as it begins to close. */
  isOpen: boolean
  /** False only when it has moved out of sight. */
  isShown: boolean
  /** The group whose entries stand in place of the list of groups; it stays until its panel has moved away. */
  group: MenuGroup | null
  isGroupOpen: boolean
  open: () => void
  close: () => void
  /** The menu button: also closes a sidebar that is still closing. */
  toggle: () => void
  /** Ends the closing movement. */
  hide: () => void
  toggleGroup: (group: MenuGroup) => void
  closeGroup: () => void
  hideGroup: () => void
}

export const useSidebarStore = create<SidebarState>((set, get) => ({
  isOpen: false,
  isShown: false,
  group: null,
  isGroupOpen: false,

  open: () => set({ isOpen: true, isShown: true }),
  close: () => set({ isOpen: false }),
  toggle: () => (get().isShown ? get().close() : get().open()),
  hide: () => set({ isShown: false, group: null, isGroupOpen: false }),

  toggleGroup: (group) => (get().group === group ? get().closeGroup() : set({ group, isGroupOpen: true })),
  closeGroup: () => set({ isGroupOpen: false }),
  hideGroup: () => set({ group: null }),
}))
