/** At most this long where the platform cannot tell when it is idle. */
const DEFAULT_TIMEOUT_MS = 500

interface IdleOptions {
  /** Milliseconds after which the task runs even if the thread is busy. */
  timeout?: number
}

/** Runs a task once, when the thread has nothing better to do. */
export function scheduleIdleTask(task: () => void, { timeout = DEFAULT_TIMEOUT_MS }: IdleOptions = {}) {
  let cancelled = false
  const run = () => {
    if (!cancelled) task()
  }
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout })
  else setTimeout(run, Math.min(timeout, DEFAULT_TIMEOUT_MS))
  return {
    cancel() {
      cancelled = true
    },
  }
}

export const waitForIdle = (options?: IdleOptions) =>
  new Promise<void>((resolve) => {
    scheduleIdleTask(resolve, options)
  })
