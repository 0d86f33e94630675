import { create } from 'zustand'

interface DownloadProgress {
  downloaded: number
  total: number
  isComplete: boolean
  /** The run that may report. */
  activeRunId: number | null
}

interface DownloadProgressStore extends DownloadProgress {
  /** Gives the number with which the run reports. */
  startRun: () => number
  /** A run that another one has replaced, or that a reset has ended, changes nothing any more. */
  setProgress: (downloaded: number, total: number, runId?: number) => void
  reset: () => void
}

const NOTHING: DownloadProgress = { downloaded: 0, total: 0, isComplete: false, activeRunId: null }

let runs = 0

/** How many page pictures of an edition have reached the device. */
export const useFlipbookDownloadProgressStore = create<DownloadProgressStore>((set, get) => ({
  ...NOTHING,
  startRun() {
    set({ ...NOTHING, activeRunId: ++runs })
    return runs
  },
  setProgress(downloaded, total, runId) {
    if (runId !== undefined && runId !== get().activeRunId) return
    set({ downloaded, total, isComplete: total > 0 && downloaded >= total })
  },
  reset: () => set(NOTHING),
}))

const { startRun, setProgress, reset } = useFlipbookDownloadProgressStore.getState()

/** For those who report, and don't watch. */
export const flipbookDownloadProgressActions = { startRun, setProgress, reset }

/** The printed edition is the only one whose pages are downloaded ahead. */
export const useImpresoDownloadProgressStore = useFlipbookDownloadProgressStore
export const impresoDownloadProgressActions = flipbookDownloadProgressActions
