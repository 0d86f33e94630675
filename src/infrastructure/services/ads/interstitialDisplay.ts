import type { UserType } from '@/domain/entities/usuario'
import { ads } from '@/platform/ads'
import type { Interstitial } from '@/platform/ads/types'
import { appState } from '@/platform/appState'
import { log } from '@/shared/lib/log'
import { waitForIdle } from '@/shared/utils/scheduleIdleTask'
import { AD_UNITS } from './adUnits'
import { consentBridge } from './consentBridge'
import { getAdRequestOptions } from './getAdRequestOptions'
import { useInterstitialDisplayStore } from './useInterstitialDisplayStore'

/** From the reader's tap to the ad, the wait for consent included. */
const TIME_LIMIT_MS = 5000
const SECOND_LOOK_MS = 100
/** The ad's own word that it was closed comes within this time after the app is back in front. */
const CLOSING_MS = 1000

interface Display {
  ad?: Interstitial
  timer?: ReturnType<typeof setTimeout>
  stopWatching?: () => void
  hasOpened: boolean
  resolve: () => void
  reject: (error: Error) => void
}

/** The one under way. What belongs to an earlier one is ignored. */
let current: Display | undefined

const setPhase = useInterstitialDisplayStore.setState
const phase = () => useInterstitialDisplayStore.getState().phase

/**
 * Shows one full-screen ad. It always settles, since a reader waits to move on: fulfilled once they have closed the ad,
 * rejected as soon as it is clear that there is none.
 */
export function showInterstitialAd(userType: UserType) {
  if (phase() !== 'idle') return Promise.reject(new Error('already-visible'))
  return new Promise<void>((resolve, reject) => {
    const display: Display = { hasOpened: false, resolve, reject }
    current = display
    display.timer = setTimeout(() => fail(display, new Error('timeout')), TIME_LIMIT_MS)
    setPhase({ phase: 'loading' })
    load(display, userType).catch((error: Error) => fail(display, error))
  })
}

async function load(display: Display, userType: UserType) {
  await consentBridge.initialize()
  if (display !== current || phase() !== 'loading') return
  display.ad = ads.loadInterstitial(
    AD_UNITS.RESPONSIVE_ITT,
    getAdRequestOptions({ user_type: userType, ad_type: 'interstitial' }),
    {
      onLoaded: () => void present(display).catch((error: Error) => fail(display, error)),
      onOpened: () => open(display),
      onClosed: () => end(display),
      onError: (error) => fail(display, error),
    },
  )
}

async function present(display: Display) {
  await waitForIdle()
  if (appState.current() !== 'active') await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK_MS))
  if (display !== current || phase() !== 'loading') return
  // The reader has left the app. An ad must not meet them when they come back, nor keep the article from them.
  if (appState.current() !== 'active') end(display)
  else await display.ad?.show()
}

function open(display: Display) {
  if (display !== current || phase() !== 'loading') return
  clearTimeout(display.timer)
  display.hasOpened = true
  setPhase({ phase: 'presented' })
  // The ad covers the app; once the app is in front again, it must be gone.
  display.stopWatching = appState.subscribe((state) => {
    clearTimeout(display.timer)
    if (state === 'active') display.timer = setTimeout(() => end(display), CLOSING_MS)
  })
}

/** The reader moves on at once; the card that stands in for the ad closes by itself. */
function fail(display: Display, error: Error) {
  if (display !== current || phase() === 'failed') return
  log.warn('[InterstitialAd] Ad failed:', error)
  release(display)
  setPhase({ phase: 'failed' })
  display.reject(error)
}

function end(display: Display) {
  if (display !== current) return
  release(display)
  current = undefined
  setPhase({ phase: 'idle' })
  if (display.hasOpened) display.resolve()
  else display.reject(new Error('not-shown'))
}

function release({ ad, timer, stopWatching }: Display) {
  clearTimeout(timer)
  stopWatching?.()
  ad?.release()
}

/** The reader does not want to wait for it, or the card's time is over. */
export function closeInterstitialAd() {
  if (current) end(current)
}
