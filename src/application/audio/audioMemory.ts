import { isRecord, readNumber } from '@/shared/utils/read'

/** What the player remembers of one kind of sound between starts. */
export interface AudioMemory {
  /** By the track's id, the latest last: how many seconds were heard of those that are not yet at their end. */
  listened: Record<string, number>
  rate: number
  setRate: (rate: number) => void
  updateProgress: (id: string, position: number, duration: number) => void
}

/** Little more than a goodbye follows. */
const LISTENED_THRESHOLD = 0.95
const REMEMBERED_TRACKS = 200

type Change = (change: Partial<AudioMemory>) => void

export const createAudioMemory = (set: Change, get: () => AudioMemory): AudioMemory => ({
  listened: {},
  rate: 1,
  setRate: (rate) => set({ rate }),
  updateProgress(id, position, duration) {
    const others = Object.entries(get().listened).filter(([other]) => other !== id)
    const isOver = duration > 0 && position / duration >= LISTENED_THRESHOLD
    const entries = isOver ? others : [...others, [id, position]]
    set({ listened: Object.fromEntries(entries.slice(-REMEMBERED_TRACKS)) })
  },
})

/** For `keepOnDevice`. */
export const audioMemoryReaders = {
  listened(stored: unknown): Record<string, number> | null {
    if (!isRecord(stored)) return null
    return Object.fromEntries(Object.entries(stored).map(([id, position]) => [id, readNumber(position, 0)]))
  },
  rate(stored: unknown) {
    const rate = readNumber(stored, 1)
    // Outside of this nobody understands a word.
    return rate >= 0.5 && rate <= 3 ? rate : 1
  },
}
