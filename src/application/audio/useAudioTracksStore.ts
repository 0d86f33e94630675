import { create } from 'zustand'
import type { AudioDownload, AudioSectionQueue, AudioSuggestedContext, AudioTrack } from '@/domain/entities/audio'
import type { NotaSummary } from '@/domain/entities/nota'
import { fetchHomeAudios } from '@/infrastructure/api/notaAudioService'
import { AUDIO_CONFIG } from '@/shared/config/audio'
import { audioError } from '@/shared/lib/audioLog'
import { errorText } from '@/shared/utils/errorText'
import { tracksOfNotas } from '@/shared/utils/parsers/parseAudio'
import { readList, readNumber, readRecord, readText, recordReader } from '@/shared/utils/read'
import { createGate, keepOnDevice } from '../common/keepOnDevice'
import { queryClient } from '../contenido/queryClient'
import { createListened, readListened, readRate, type ListenedState } from './listened'
import { HOME_QUEUE } from './queuePaths'
import { readSuggestedContext } from './suggestedContext'

/** Where the reader put the floating button: its side, and its top edge as a share of the window's height. */
export interface FabPosition {
  dock: 'left' | 'right'
  relativeY: number
}

interface AudioTracksState extends ListenedState {
  /** The articles that can be listened to, by the path under which a screen offers them. */
  queues: Record<string, AudioSectionQueue | undefined>
  /** The queue of the screen in front, and the player's place in it. */
  activeSectionPath: string | null
  currentIndex: number
  /** By the track's id. */
  downloads: Record<string, AudioDownload | undefined>
  suggestedContext: AudioSuggestedContext | null
  uiPrefs: { fabPosition: FabPosition; preferredRate: number }
  isLoadingHome: boolean
  homeLastFetchedAt: number
  /** Nothing was found to listen to: on the front page, or in a section. */
  audioFetchError: boolean
  sectionFetchErrors: Record<string, boolean | undefined>

  setSectionQueue: (path: string, name: string, tracks: AudioTrack[], total: number, offset: number) => void
  appendToSectionQueue: (path: string, tracks: AudioTrack[], total: number, offset: number) => void
  setActiveSectionPath: (path: string | null) => void
  setCurrentIndex: (index: number) => void
  getActiveQueue: () => AudioSectionQueue | null
  getTrackAtIndex: (index: number) => AudioTrack | null
  /** These two stop at the queue's ends. */
  getNextTrack: () => AudioTrack | null
  getPrevTrack: () => AudioTrack | null
  /** Asks for the latest sound of the whole newspaper; of that, only the allowed articles are offered. */
  fetchHomeQueue: (force?: boolean, allowedIds?: string[]) => Promise<void>
  /** Offers the front page's notes. Only when none of them carries its own sound is the service asked. */
  setHomeQueueFromCards: (cards: NotaSummary[]) => void
  clearActiveQueue: () => void
  /** The file is whole, and the caller's: these two only remember where it lies. */
  addDownload: (trackId: string, remoteUrl: string, localPath: string, sizeBytes: number) => void
  removeDownload: (trackId: string) => void
  getLocalPath: (trackId: string) => string | null
  getTotalDownloadSize: () => number
  setSuggestedContext: (context: AudioSuggestedContext) => void
  setAudioFetchError: (hasFailed: boolean) => void
  setSectionFetchError: (path: string, hasFailed: boolean) => void
  hasSectionFetchError: (path: string) => boolean
  setFABPosition: (position: FabPosition) => void
  resetFABPosition: () => void
  setPreferredRate: (rate: number) => void
}

const { DEFAULT_DOCK, DEFAULT_RELATIVE_Y } = AUDIO_CONFIG.FAB
const FAB_POSITION: FabPosition = { dock: DEFAULT_DOCK, relativeY: DEFAULT_RELATIVE_Y }

/** The notes on the front page now: they may have changed while the answer was on its way. */
let homeIds: string[] = []

/** Articles read aloud. */
export const useAudioTracksStore = create<AudioTracksState>((set, get) => {
  const hasHomeTracks = () => Boolean(get().queues[HOME_QUEUE]?.tracks.length)
  const setHomeQueue = (tracks: AudioTrack[], offset = 0) => {
    get().setSectionQueue(HOME_QUEUE, 'Home', tracks, tracks.length, offset)
    set({ homeLastFetchedAt: Date.now() })
  }

  return {
    ...createListened(set, get),
    queues: {},
    activeSectionPath: null,
    currentIndex: 0,
    downloads: {},
    suggestedContext: null,
    uiPrefs: { fabPosition: FAB_POSITION, preferredRate: AUDIO_CONFIG.DEFAULT_RATE },
    isLoadingHome: false,
    homeLastFetchedAt: 0,
    audioFetchError: false,
    sectionFetchErrors: {},

    setSectionQueue(sectionPath, sectionName, tracks, total, offset) {
      const queue = { sectionPath, sectionName, tracks, total, offset, lastFetchedAt: Date.now() }
      set({ queues: { ...get().queues, [sectionPath]: queue } })
    },
    appendToSectionQueue(path, tracks, total, offset) {
      const queue = get().queues[path]
      if (queue) get().setSectionQueue(path, queue.sectionName, [...queue.tracks, ...tracks], total, offset)
    },
    setActiveSectionPath: (activeSectionPath) => set({ activeSectionPath, currentIndex: 0 }),
    setCurrentIndex: (currentIndex) => set({ currentIndex }),
    getActiveQueue: () => get().queues[get().activeSectionPath ?? ''] ?? null,
    getTrackAtIndex: (index) => get().getActiveQueue()?.tracks[index] ?? null,
    getNextTrack: () => get().getTrackAtIndex(get().currentIndex + 1),
    getPrevTrack: () => get().getTrackAtIndex(get().currentIndex - 1),

    async fetchHomeQueue(force = false, allowedIds = []) {
      const isSamePage = allowedIds.join() === homeIds.join()
      homeIds = allowedIds
      const isFresh = isSamePage && hasHomeTracks() && Date.now() - get().homeLastFetchedAt < AUDIO_CONFIG.CACHE_TTL_MS
      if (get().isLoadingHome || (isFresh && !force)) return

      set({ isLoadingHome: true })
      try {
        const { tracks, offset } = await queryClient.fetchQuery({
          queryKey: ['audio', HOME_QUEUE],
          queryFn: fetchHomeAudios,
          staleTime: 0,
        })
        const offered = homeIds.length ? tracks.filter(({ id }) => homeIds.includes(id)) : tracks
        if (offered.length) setHomeQueue(offered, offset)
        set({ audioFetchError: !tracks.length })
      } catch (error) {
        audioError('[audioTracksStore] fetchHomeQueue error:', errorText(error))
        set({ audioFetchError: !hasHomeTracks() })
      }
      set({ isLoadingHome: false })
    },
    setHomeQueueFromCards(cards) {
      set({ audioFetchError: false })
      const tracks = tracksOfNotas(cards)
      if (tracks.length) return setHomeQueue(tracks)
      const ids = cards.map(({ id }) => id)
      void get().fetchHomeQueue(false, ids)
    },
    clearActiveQueue: () => get().setActiveSectionPath(null),

    addDownload(trackId, remoteUrl, localPath, sizeBytes) {
      const download = { trackId, remoteUrl, localPath, sizeBytes, isComplete: true, downloadedAt: Date.now() }
      whenRestored(() => set({ downloads: { ...get().downloads, [trackId]: download } }))
    },
    removeDownload: (trackId) =>
      whenRestored(() => {
        const { [trackId]: _removed, ...downloads } = get().downloads
        set({ downloads })
      }),
    getLocalPath(trackId) {
      const download = get().downloads[trackId]
      return download?.isComplete ? download.localPath : null
    },
    getTotalDownloadSize: () =>
      Object.values(get().downloads).reduce((total, download) => total + (download?.sizeBytes ?? 0), 0),

    setSuggestedContext: (suggestedContext) => set({ suggestedContext }),
    setAudioFetchError: (audioFetchError) => set({ audioFetchError }),
    setSectionFetchError: (path, hasFailed) =>
      set({ sectionFetchErrors: { ...get().sectionFetchErrors, [path]: hasFailed } }),
    hasSectionFetchError: (path) => get().sectionFetchErrors[path] ?? false,
    setFABPosition: (fabPosition) => set({ uiPrefs: { ...get().uiPrefs, fabPosition } }),
    resetFABPosition: () => get().setFABPosition(FAB_POSITION),
    setPreferredRate: (preferredRate) => set({ uiPrefs: { ...get().uiPrefs, preferredRate } }),
  }
})

const readDownload = recordReader<AudioDownload>({
  trackId: (stored) => readText(stored) || null,
  remoteUrl: (stored) => readText(stored),
  localPath: (stored) => readText(stored) || null,
  sizeBytes: (stored) => readNumber(stored, 0),
  isComplete: (stored) => stored === true,
  downloadedAt: (stored) => readNumber(stored, 0),
})

export const audioTracksRestored = keepOnDevice(useAudioTracksStore, AUDIO_CONFIG.STORAGE_KEYS.NOTA_AUDIO, {
  listened: readListened,
  downloads: (stored) =>
    Object.fromEntries(readList(Object.values(readRecord(stored)), readDownload).map((one) => [one.trackId, one])),
  suggestedContext: readSuggestedContext,
  uiPrefs(stored): AudioTracksState['uiPrefs'] {
    const { fabPosition, preferredRate } = readRecord(stored)
    const { dock, relativeY } = readRecord(fabPosition)
    const y = readNumber(relativeY, DEFAULT_RELATIVE_Y)
    return {
      fabPosition: { dock: dock === 'left' ? 'left' : 'right', relativeY: Math.min(1, Math.max(0, y)) },
      preferredRate: readRate(preferredRate),
    }
  },
})

const whenRestored = createGate(audioTracksRestored)
