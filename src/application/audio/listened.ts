import type { AudioListenedEntry } from '@/domain/entities/audio'
import { LISTENED_THRESHOLD } from '@/shared/config/audio'
import { isRecord, readNumber, readRecord } from '@/shared/utils/read'

/** How far the reader has heard the tracks of one kind. */
export interface ListenedState {
  /** By the track's id. */
  listened: Record<string, AudioListenedEntry | undefined>
  updateProgress: (trackId: string, position: number, duration: number) => void
  markAsNotListened: (trackId: string) => void
  isTrackListened: (trackId: string) => boolean
}

const REMEMBERED_TRACKS = 200

type Entries = ListenedState['listened']

const latestOf = (entries: Entries): Entries =>
  Object.fromEntries(
    Object.values(entries)
      .flatMap((entry) => entry ?? [])
      .sort((a, b) => b.lastPlayedAt - a.lastPlayedAt)
      .slice(0, REMEMBERED_TRACKS)
      .map((entry) => [entry.trackId, entry]),
  )

export const createListened = (
  set: (change: Pick<ListenedState, 'listened'>) => void,
  get: () => ListenedState,
): ListenedState => ({
  listened: {},
  updateProgress(trackId, lastPosition, duration) {
    const isListened = duration > 0 && lastPosition / duration >= LISTENED_THRESHOLD
    const entry = { trackId, lastPosition, duration, isListened, lastPlayedAt: Date.now() }
    set({ listened: latestOf({ ...get().listened, [trackId]: entry }) })
  },
  markAsNotListened(trackId) {
    const { listened } = get()
    const entry = listened[trackId]
    if (entry) set({ listened: { ...listened, [trackId]: { ...entry, isListened: false, lastPosition: 0 } } })
  },
  isTrackListened: (trackId) => get().listened[trackId]?.isListened ?? false,
})

/** For `keepOnDevice`. */
export function readListened(stored: unknown): Entries | null {
  if (!isRecord(stored)) return null
  const entries = Object.entries(stored).map(([trackId, entry]) => {
    const { lastPosition, duration, isListened, lastPlayedAt } = readRecord(entry)
    return [
      trackId,
      {
        trackId,
        lastPosition: readNumber(lastPosition, 0),
        duration: readNumber(duration, 0),
        isListened: isListened === true,
        lastPlayedAt: readNumber(lastPlayedAt, 0),
      },
    ]
  })
  return Object.fromEntries(entries) as Entries
}

/** Outside of this nobody understands a word. */
export function readRate(stored: unknown): number {
  const rate = readNumber(stored, 0)
  return rate >= 0.5 && rate <= 3 ? rate : 1
}
