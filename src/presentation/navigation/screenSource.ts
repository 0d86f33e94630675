import type { ReactPromise } from 'react'
import { log } from '@/shared/lib/log'
import type { Screen } from './RouteRow'

export interface ScreenSource {
  /** Names the screen in the log and in its error boundary. */
  name: string
  /** One promise while it lasts, settled in place, so that a loaded screen is drawn without a placeholder. */
  load: () => LoadingScreen
  /** Lets the next visit or retry ask for a screen again whose code did not arrive. */
  forgetFailure: () => void
}

/** The form in which React's `use` reads a settled promise without waiting for it. */
type LoadingScreen = Promise<Screen> & ReactPromise<Screen>

export function readyScreen(name: string, screen: Screen): ScreenSource {
  const loaded = Object.assign(Promise.resolve(screen), { status: 'fulfilled' as const, value: screen })
  return { name, load: () => loaded, forgetFailure: () => {} }
}

export function lazyScreen(name: string, importScreen: () => Promise<{ default: Screen }>): ScreenSource {
  let loading: LoadingScreen | undefined

  const start = () => {
    const startedAt = Date.now()
    log.info('[RootNavigator] lazy import:start', { screenName: name })
    const promise: LoadingScreen = Object.assign(
      importScreen().then((unit) => unit.default),
      { status: 'pending' as const },
    )
    promise.then(
      (screen) => {
        Object.assign(promise, { status: 'fulfilled', value: screen })
        log.info('[RootNavigator] lazy import:success', { screenName: name, elapsedMs: Date.now() - startedAt })
      },
      (reason: unknown) => {
        Object.assign(promise, { status: 'rejected', reason })
        log.error('[RootNavigator] lazy import:error', {
          screenName: name,
          elapsedMs: Date.now() - startedAt,
          error: describe(reason),
        })
      },
    )
    return promise
  }

  return {
    name,
    load: () => (loading ??= start()),
    forgetFailure: () => {
      if (loading?.status === 'rejected') loading = undefined
    },
  }
}

function describe(failure: unknown) {
  if (!(failure instanceof Error)) return { message: String(failure) }
  const { name, message, stack } = failure
  return { name, message, stack: stack?.split('\n').slice(0, 4).join('\n') }
}
