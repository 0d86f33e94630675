import type { ReactPromise } from 'react'
import { log } from '@/shared/lib/log'
import type { Screen } from './RouteRow'

export interface ScreenSource {
  /** Names the screen in the log and in its error boundary. */
  name: string
  /** One promise while it lasts, settled in place, so that a loaded screen is drawn without a placeholder. */
  load: () => LoadingScreen
  /** Lets the next `load` ask for a screen again whose code did not arrive. */
  forgetFailure: () => void
}

/** Gives null when the code did not arrive. In the form that React's `use` reads without waiting once it is settled. */
type LoadingScreen = Promise<Screen | null> & ReactPromise<Screen | null>

export function readyScreen(name: string, screen: Screen): ScreenSource {
  const loaded = Object.assign(Promise.resolve(screen), { status: 'fulfilled' as const, value: screen })
  return { name, load: () => loaded, forgetFailure: () => {} }
}

export function lazyScreen(name: string, importScreen: () => Promise<{ default: Screen }>): ScreenSource {
  let loading: LoadingScreen | undefined

  const fetchCode = async () => {
    const startedAt = Date.now()
    log.info('[RootNavigator] lazy import:start', { screenName: name })
    try {
      const unit = await importScreen()
      log.info('[RootNavigator] lazy import:success', { screenName: name, elapsedMs: Date.now() - startedAt })
      return unit.default
    } catch (err) {
      const elapsedMs = Date.now() - startedAt
      log.error('[RootNavigator] lazy import:error', { screenName: name, elapsedMs, error: describe(err) })
      return null
    }
  }

  const start = () => {
    const promise: LoadingScreen = Object.assign(fetchCode(), { status: 'pending' as const })
    void promise.then((value) => Object.assign(promise, { status: 'fulfilled', value }))
    return promise
  }

  return {
    name,
    load: () => (loading ??= start()),
    forgetFailure: () => {
      if (loading?.status === 'fulfilled' && !loading.value) loading = undefined
    },
  }
}

function describe(failure: unknown) {
  if (!(failure instanceof Error)) return { message: String(failure) }
  const { name, message, stack } = failure
  return { name, message, stack: stack?.split('\n').slice(0, 4).join('\n') }
}
