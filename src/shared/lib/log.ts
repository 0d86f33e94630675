const ignore = (..._items: unknown[]) => {}

/** The app's one way to report what happens. Only errors reach the console. */
export const log = {
  debug: ignore,
  info: ignore,
  warn: ignore,
  error: (...items: unknown[]) => console.error('[RE1]', ...items),
}

/** Callers test it before they collect costly diagnostics. */
export const PHASE1_DEBUG: boolean = false
