import { create } from 'zustand'
import { keyValue } from '@/platform/keyValue'
import { secureStore } from '@/platform/secureStore'
import {
  USER_FONT_SIZE_MULTIPLIERS,
  USER_LINE_HEIGHT_MULTIPLIERS,
  type FontSizePreference,
} from '@/shared/config/textSize'
import { showBottomToast } from '@/shared/utils/showBottomToast'

interface FontSizeState {
  fontSize: FontSizePreference
  /** True once the stored choice was looked for, found or not. */
  isLoaded: boolean
  setFontSize: (fontSize: FontSizePreference) => Promise<void>
  cycleFontSize: () => void
  loadFontSizeFromStorage: () => Promise<void>
}

const STORAGE_KEY = 'font_size_preference'
const LEVELS: FontSizePreference[] = ['small', 'normal', 'large']
const ANNOUNCEMENTS = { small: 'Letra Chica', normal: 'Letra Mediana', large: 'Letra Grande' }

const isLevel = (value: unknown): value is FontSizePreference => LEVELS.includes(value as FontSizePreference)

let lastWrite = Promise.resolve()

/** One write after the other, so that the last press is what stays. A failed one costs only the next start's size. */
function save(fontSize: FontSizePreference) {
  lastWrite = lastWrite
    .then(() => secureStore.setItem(STORAGE_KEY, fontSize))
    // A start waits for the size, and the secure store takes long to open.
    .then(() => keyValue.setItem(STORAGE_KEY, fontSize))
    .catch(() => {})
  return lastWrite
}

/** The text size that the reader chose. */
export const useFontSizeStore = create<FontSizeState>()((set, get) => ({
  fontSize: 'normal',
  isLoaded: false,

  async setFontSize(fontSize) {
    if (!isLevel(fontSize)) return
    set({ fontSize })
    await save(fontSize)
  },

  cycleFontSize() {
    const next = LEVELS[(LEVELS.indexOf(get().fontSize) + 1) % LEVELS.length]!
    void get().setFontSize(next)
    showBottomToast(ANNOUNCEMENTS[next])
  },

  async loadFontSizeFromStorage() {
    const copy = await keyValue.getItem(STORAGE_KEY).catch(() => null)
    set(isLevel(copy) ? { fontSize: copy, isLoaded: true } : { isLoaded: true })
    // The copy is an old one where a full device had no room for the last.
    const { fontSize } = get()
    const stored = await secureStore.getItem(STORAGE_KEY).catch(() => null)
    if (isLevel(stored) && stored !== fontSize && get().fontSize === fontSize) await get().setFontSize(stored)
  },
}))

void useFontSizeStore.getState().loadFontSizeFromStorage()

export const selectFontSize = (state: FontSizeState) => state.fontSize
export const selectFontSizeMultiplier = (state: FontSizeState) => USER_FONT_SIZE_MULTIPLIERS[state.fontSize] ?? 1
export const selectLineHeightMultiplier = (state: FontSizeState) => USER_LINE_HEIGHT_MULTIPLIERS[state.fontSize] ?? 1.4
export const selectCycleFontSize = (state: FontSizeState) => state.cycleFontSize
