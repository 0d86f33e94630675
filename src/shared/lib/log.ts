const ignore = (..._items: unknown[]) => {}

/** The app's one way to report what happens. Only errors reach the console. */
export const log = {
  debug: ignore,
  info: ignore,
  warn: ignore,
  error: (...items: unknown[]) => console.error('[RE1]', ...items),
  performance: { mark: ignore, end: ignore, measure: ignore },
}

/** The same function, which tells `log.performance` when each call began. */
export const measurePerformance =
  <Args extends unknown[], Result>(run: (...args: Args) => Result, label: string) =>
  (...args: Args) => {
    const startedAt = Date.now()
    const result = run(...args)
    log.performance.measure(label, startedAt)
    return result
  }

/** Callers test it before they collect costly diagnostics. */
export const PHASE1_DEBUG: boolean = false
