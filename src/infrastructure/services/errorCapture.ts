interface CapturedError {
  type: string
  message: string
  stack: string
}

const MAX_CAPTURED = 50
const FLUSH_MS = 2000

let captured: CapturedError[] = []
let flushTimer: ReturnType<typeof setTimeout> | undefined

function capture(error: CapturedError) {
  if (captured.length >= MAX_CAPTURED) return
  captured.push(error)
  // Nothing receives the records yet; the queue only keeps them from piling up.
  flushTimer ??= setTimeout(() => {
    captured = []
    flushTimer = undefined
  }, FLUSH_MS)
}

export const getCapturedErrors = () => [...captured]

/** Sees error objects written to the console's error stream, and promise rejections that nobody handled. */
export function setupGlobalErrorHandler() {
  const write = console.error
  console.error = (...items: unknown[]) => {
    write(...items)
    const [first] = items
    if (first instanceof Error) capture({ type: first.name, message: first.message, stack: first.stack ?? '' })
  }
  globalThis.addEventListener?.('unhandledrejection', ({ reason }: PromiseRejectionEvent) =>
    capture({ type: 'UnhandledPromiseRejection', message: String(reason), stack: reason?.stack ?? '' }),
  )
}
