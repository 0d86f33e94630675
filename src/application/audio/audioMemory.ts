import type { AudioListenedEntry } from '@/domain/entities/audio'
import { isRecord, readNumber, recordReader } from '@/shared/utils/read'

/** What the player remembers of one kind of sound between starts. */
export interface AudioMemory {
  /** By the track's id, the latest last. */
  listened: Record<string, AudioListenedEntry>
  rate: number
  setRate: (rate: number) => void
  updateProgress: (id: string, position: number, duration: number) => void
}

const LISTENED_THRESHOLD = 0.95
const REMEMBERED_TRACKS = 200

type Change = (change: Partial<AudioMemory>) => void

export const createAudioMemory = (set: Change, get: () => AudioMemory): AudioMemory => ({
  listened: {},
  rate: 1,
  setRate: (rate) => set({ rate }),
  updateProgress(id, lastPosition, duration) {
    const isListened = duration > 0 && lastPosition / duration >= LISTENED_THRESHOLD
    const others = Object.entries(get().listened).filter(([other]) => other !== id)
    const entry = { lastPosition, duration, isListened, lastPlayedAt: Date.now() }
    set({ listened: Object.fromEntries([...others.slice(1 - REMEMBERED_TRACKS), [id, entry]]) })
  },
})

const time = (stored: unknown) => readNumber(stored) ?? null

const readEntry = recordReader<AudioListenedEntry>({
  lastPosition: time,
  duration: time,
  isListened: (stored) => stored === true,
  lastPlayedAt: time,
})

/** For `keepOnDevice`. */
export const audioMemoryReaders = {
  listened(stored: unknown) {
    if (!isRecord(stored)) return null
    const entries = Object.entries(stored).flatMap(([id, value]) => {
      const entry = readEntry(value)
      return entry ? [[id, entry] as const] : []
    })
    return Object.fromEntries(entries)
  },
  rate(stored: unknown) {
    const rate = readNumber(stored, 1)
    // Outside of this nobody understands a word.
    return rate >= 0.5 && rate <= 3 ? rate : 1
  },
}
