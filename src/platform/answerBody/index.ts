import type { WatchBody } from './types'

/**
 * For a whole body, since the phone tells of no pieces. Its HTTP client ends a silence by itself (config/withLivingLine.js),
 * so only a line that hardly moves gets here.
 */
export const BODY_TIMEOUT_MS = 180_000

export const watchBody: WatchBody = (response) => response
