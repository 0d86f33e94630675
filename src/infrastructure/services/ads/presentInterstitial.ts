import { ads } from '@/platform/ads'
import type { AdRequestOptions, Interstitial } from '@/platform/ads/types'
import { appState } from '@/platform/appState'
import { waitForIdle } from '@/shared/utils/scheduleIdleTask'

const SECOND_LOOK_MS = 100
/** The ad's own word that it was closed comes within this time after the app is back in front. */
const CLOSING_MS = 1000

interface InterstitialCallbacks {
  onOpen: () => void
  onClose: () => void
  onError: (error: Error) => void
}

/** Loads a full-screen ad and shows it at the next free moment. The function that it gives ends that, whatever came. */
export function presentInterstitial(
  adUnitId: string,
  requestOptions: AdRequestOptions,
  { onOpen, onClose, onError }: InterstitialCallbacks,
) {
  let ad: Interstitial | undefined
  let isOver = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let stopWatching = () => {}

  const fail = (error: Error) => {
    if (!isOver) onError(error)
  }
  const present = async () => {
    await waitForIdle()
    if (appState.current() !== 'active') await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK_MS))
    if (isOver) return
    // The reader has left the app. An ad must not meet them when they come back, nor keep the article from them.
    if (appState.current() !== 'active') onClose()
    else await ad?.show()
  }

  try {
    ad = ads.loadInterstitial(adUnitId, requestOptions, {
      onLoaded: () => void present().catch(fail),
      onOpened() {
        if (isOver) return
        onOpen()
        // The ad covers the app; once the app is in front again, it must be gone.
        stopWatching = appState.subscribe((state) => {
          clearTimeout(timer)
          if (state === 'active') timer = setTimeout(onClose, CLOSING_MS)
        })
      },
      onClosed() {
        if (!isOver) onClose()
      },
      onError: fail,
    })
  } catch (error) {
    fail(error as Error)
  }

  return () => {
    isOver = true
    clearTimeout(timer)
    stopWatching()
    ad?.release()
  }
}
