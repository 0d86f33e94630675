import { log } from '@/shared/lib/log'
import type { GA4ServiceClass } from './ga4Service'

export type { GA4EventParams } from './ga4Params'

type Method = keyof GA4ServiceClass
type Arguments<Name extends Method> = Parameters<GA4ServiceClass[Name]>

interface PendingOperation {
  run: () => Promise<void>
  /** What the call sets, for one that sets something; events have none, and give way when too many wait. */
  criticalKey?: string
  resolve: () => void
  reject: (error: unknown) => void
}

const MAX_PENDING = 200

let service: GA4ServiceClass | undefined
let isFlushing = false
const pending: PendingOperation[] = []
/** Settles with the last operation begun: one runs at a time, in the order of the calls. */
let chain = Promise.resolve()

function runInTurn(run: () => Promise<void>) {
  const result = chain.then(run)
  chain = result.catch(() => {})
  return result
}

function dispatch(run: () => Promise<void>, criticalKey?: string) {
  const promise =
    service && !isFlushing
      ? runInTurn(run).catch((error: unknown) => {
          log.warn('[GA4Bridge] Analytics operation failed', error)
          throw error
        })
      : new Promise<void>((resolve, reject) => enqueue({ run, criticalKey, resolve, reject }))
  // Most callers don't wait, and a lost event must not count as a fault of the app.
  promise.catch(() => {})
  return promise
}

const drop = (index: number, reason: string) => pending.splice(index, 1)[0]?.reject(new Error(`[GA4Bridge] ${reason}`))

function enqueue(operation: PendingOperation) {
  if (pending.length >= MAX_PENDING) {
    const oldestEvent = pending.findIndex(({ criticalKey }) => !criticalKey)
    if (oldestEvent >= 0) drop(oldestEvent, 'operation dropped — queue full')
    else if (!operation.criticalKey) {
      operation.reject(new Error('[GA4Bridge] operation dropped — queue full'))
      return
    } else {
      const same = pending.findIndex(({ criticalKey }) => criticalKey === operation.criticalKey)
      if (same >= 0) drop(same, 'operation superseded by newer call')
      else drop(0, 'operation dropped — critical queue overflow')
    }
  }
  pending.push(operation)
}

async function flushPendingOperations() {
  isFlushing = true
  for (let next = pending.shift(); next; next = pending.shift()) {
    await runInTurn(next.run).then(next.resolve, next.reject)
  }
  isFlushing = false
}

/** Hands the service over. What was called before runs first, in order. */
export function configureGA4Bridge(target: GA4ServiceClass) {
  service = target
  if (!isFlushing) void flushPendingOperations()
}

const method =
  <Name extends Method>(name: Name, keyOf?: (...args: Arguments<Name>) => string) =>
  (...args: Arguments<Name>) =>
    dispatch(
      () => (service![name] as (...given: Arguments<Name>) => Promise<void>).apply(service, args),
      keyOf?.(...args),
    )

/** The app's one entry for analytics: may be called at any moment, and never holds up or breaks its caller. */
export const ga4Bridge = {
  logLogin: method('logLogin'),
  logSignUp: method('logSignUp'),
  logLogout: method('logLogout'),
  setUserId: method('setUserId', () => 'setUserId'),
  setUserProperty: method('setUserProperty', (name) => `setUserProperty:${name}`),
  logShare: method('logShare'),
  logSearch: method('logSearch'),
  logSelectContent: method('logSelectContent'),
  logArticleRead: method('logArticleRead'),
  logScreenView: method('logScreenView'),
  logAudioPlay: method('logAudioPlay'),
  logVideoPlay: method('logVideoPlay'),
  logPodcastEpisodePlay: method('logPodcastEpisodePlay'),
  logNotificationOpen: method('logNotificationOpen'),
  logHemerotecaEditionResult: method('logHemerotecaEditionResult'),
  logHemerotecaReaderEngagement: method('logHemerotecaReaderEngagement'),
  logAdTelemetry: method('logAdTelemetry'),
  setConsent: method('setConsent', () => 'setConsent'),
  enable: method('enable', () => 'enable'),
  disable: method('disable', () => 'disable'),
}
