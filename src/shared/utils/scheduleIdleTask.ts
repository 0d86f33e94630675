/** At most this long where the platform cannot tell when it is idle. */
const DEFAULT_TIMEOUT_MS = 500

/** Between two frames of a scroll there is less time than this, and a task begun there would hold the finger up. */
const FREE_MS = 20

interface IdleOptions {
  /** Milliseconds after which the task runs even if the thread is busy. */
  timeout?: number
}

/** Runs a task once, when the thread has nothing better to do. */
export function scheduleIdleTask(task: () => void, { timeout = DEFAULT_TIMEOUT_MS }: IdleOptions = {}) {
  const end = Date.now() + timeout
  let cancelled = false
  const run = () => {
    if (!cancelled) task()
  }
  const wait = () => requestIdleCallback(look, { timeout: Math.max(1, end - Date.now()) })
  const look = (moment: IdleDeadline) => {
    if (Date.now() >= end || moment.timeRemaining() >= FREE_MS) run()
    else if (!cancelled) wait()
  }
  if (typeof requestIdleCallback === 'function') wait()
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
