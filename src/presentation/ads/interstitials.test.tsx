import { act, render, screen } from '@testing-library/react-native'
import type { InterstitialContext } from '@/domain/entities/interstitial'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { consentService } from '@/infrastructure/services/ads/consentService'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { useInterstitialDisplayStore } from '@/infrastructure/services/ads/useInterstitialDisplayStore'
import { ads } from '@/platform/ads'
import type { InterstitialEvents } from '@/platform/ads/types'
import { appState } from '@/platform/appState'
import { InterstitialProvider } from './InterstitialProvider'

jest.mock('@/platform/ads', () => ({ ads: { loadInterstitial: jest.fn() } }))
jest.mock('@/platform/ads/availability', () => ({
  platformAdapter: { preCheck: () => ({ canProceed: true }) },
}))

// Jest fetches no code on demand.
jest.mock('@/infrastructure/services/ads/loadInterstitials', () => ({
  loadInterstitials: async () => jest.requireActual('@/infrastructure/services/ads/interstitials'),
}))
jest.mock('@/presentation/overlays/overlayOnDemand', () => ({
  overlayOnDemand: () => jest.requireActual('./InterstitialAd').InterstitialAd,
}))

const loadInterstitial = jest.mocked(ads.loadInterstitial)
const currentState = jest.spyOn(appState, 'current')

const context = { fromScreen: 'NotaA', toScreen: 'Home', userType: 'anonimo' } as InterstitialContext

/** A reader who has finished an article after a while, in a new session. */
function reader() {
  const pacing = new InterstitialManager()
  pacing.registerArticleOpen({ articleId: 'NOTA1', articleType: 'nota' })
  jest.advanceTimersByTime(60_000)
  pacing.registerArticleClose({ articleId: 'NOTA1' })
  return pacing
}

/** An ad that does as told once it is loaded and once it is to be shown. */
const adThat = (onLoad: (events: InterstitialEvents) => void, onShow?: (events: InterstitialEvents) => void) =>
  loadInterstitial.mockImplementation((_unit, _options, events) => {
    setTimeout(() => onLoad(events), 300)
    return { show: async () => onShow?.(events), release: jest.fn() }
  })

/** In steps, since nothing is drawn within one. */
async function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
const close = () => act(() => useInterstitialDisplayStore.getState().close())

let day = 0

beforeEach(async () => {
  // The counts last as long as the app, so each test has a day of its own.
  jest.useFakeTimers({ now: new Date(2026, 11, ++day, 16) })
  currentState.mockReturnValue('active')
  loadInterstitial.mockReset()
  void consentService.initialize()
  render(<InterstitialProvider />)
  await wait(1000)
})
afterEach(() => {
  close()
  jest.restoreAllMocks()
})

const load = (events: InterstitialEvents) => events.onLoaded()

it.each<[does: string, prepare: () => void, reason: string]>([
  [
    'is shown and closed',
    () =>
      adThat(load, (events) => {
        events.onOpened()
        setTimeout(() => events.onClosed(), 2000)
      }),
    'displayed',
  ],
  ['has none to show', () => adThat((events) => events.onError(new Error('no-fill'))), 'display-failed'],
  ['never answers', () => adThat(() => {}), 'display-failed'],
  ['loads and never opens', () => adThat(load), 'display-failed'],
  [
    'refuses to show its ad',
    () =>
      adThat(load, () => {
        throw new Error('refused')
      }),
    'display-failed',
  ],
  [
    'breaks',
    () =>
      loadInterstitial.mockImplementation(() => {
        throw new Error('broken')
      }),
    'display-failed',
  ],
  [
    'loads after the reader has left the app',
    () => {
      currentState.mockReturnValue('background')
      adThat(load)
    },
    'display-failed',
  ],
  [
    'waits for a consent that never comes',
    () => {
      const state = { ...consentBridge.getState(), isReady: false }
      jest.spyOn(consentBridge, 'getState').mockReturnValue(state)
    },
    'display-failed',
  ],
])('the reader moves on when the ads library %s', async (_does, prepare, reason) => {
  prepare()
  const result = reader().showInterstitial('nota_to_home', context)
  await wait(5000)
  expect(await result).toMatchObject({ success: reason === 'displayed', reason })
})

it('going back while an ad loads ends the wait, and its late events change nothing', async () => {
  let late!: InterstitialEvents
  adThat((events) => (late = events))
  const result = reader().showInterstitial('nota_to_home', context)
  await wait(400)
  expect(screen.getByText('Cargando anuncio...')).toBeOnTheScreen()
  close()
  late.onLoaded()
  late.onOpened()
  expect(await result).toMatchObject({ reason: 'display-failed' })
  expect(useInterstitialDisplayStore.getState().isVisible).toBe(false)
})

it('a second move at the same moment goes on without an ad, and so does the next after a failure', async () => {
  adThat((events) => events.onError(new Error('no-fill')))
  const pacing = reader()
  const first = pacing.showInterstitial('nota_to_home', context)
  expect(await pacing.showInterstitial('nota_to_home', context)).toMatchObject({ reason: 'operation-in-progress' })
  await wait(1000)
  await first
  close()
  expect(await pacing.showInterstitial('nota_to_home', context)).toMatchObject({ reason: 'failed-recently' })
  expect(loadInterstitial).toHaveBeenCalledTimes(1)
})

it('asks for some reading first', async () => {
  const pacing = new InterstitialManager()
  const attempt = () => pacing.showInterstitial('nota_to_nota', { ...context, toScreen: 'NotaA' })
  jest.advanceTimersByTime(60_000)
  expect(await attempt()).toMatchObject({ reason: 'insufficient-articles' })
  pacing.registerArticleOpen({ articleId: 'NOTA1', articleType: 'nota' })
  jest.advanceTimersByTime(60_000)
  expect(await attempt()).toMatchObject({ reason: 'low-reading-time' })
  pacing.registerArticleClose({ articleId: 'NOTA-UNKNOWN' })
  expect(pacing.getSessionStats()).toMatchObject({ articlesCompleted: 0, consecutiveArticleNavigations: 2 })
})
