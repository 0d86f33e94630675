import { create } from 'zustand'

/** From the reader's tap to the ad, the wait for consent included. */
const TIME_LIMIT_MS = 5000

interface InterstitialDisplay {
  /** A full-screen ad is wanted, or what stands in for one that did not come. */
  isVisible: boolean
  adState: 'idle' | 'loading' | 'showing' | 'error'
  /**
   * Always settles, since a reader waits to move on: fulfilled once they have closed the ad, rejected as soon as it is
   * clear that there is none.
   */
  show: () => Promise<void>
  /** The ad covers the app. */
  open: () => void
  /** The reader moves on at once; the card that stands in for the ad closes by itself. */
  fail: (error: Error) => void
  /** The ad or its card is gone, or the reader does not want to wait. */
  close: () => void
}

/** What the full-screen ad is doing. */
export const useInterstitialDisplayStore = create<InterstitialDisplay>((set, get) => {
  let timer: ReturnType<typeof setTimeout>
  let resolve = () => {}
  let reject = (_error: Error) => {}
  return {
    isVisible: false,
    adState: 'idle',
    show: () =>
      new Promise((fulfil, refuse) => {
        if (get().isVisible) return refuse(new Error('already-visible'))
        resolve = fulfil
        reject = refuse
        timer = setTimeout(() => get().fail(new Error('timeout')), TIME_LIMIT_MS)
        set({ isVisible: true, adState: 'loading' })
      }),
    open() {
      clearTimeout(timer)
      set({ adState: 'showing' })
    },
    fail(error) {
      clearTimeout(timer)
      set({ adState: 'error' })
      reject(error)
    },
    close() {
      clearTimeout(timer)
      if (get().adState === 'showing') resolve()
      else reject(new Error('not-shown'))
      set({ isVisible: false, adState: 'idle' })
    },
  }
})
