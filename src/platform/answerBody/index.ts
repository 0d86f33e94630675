import type { WatchBody } from './types'

/** The phone tells of no pieces, so this is the time for a whole body: 1 MB at 10 KB/s, packed as services send it. */
export const BODY_TIMEOUT_MS = 160_000

export const watchBody: WatchBody = (response) => response
