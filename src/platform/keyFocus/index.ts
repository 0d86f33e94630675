import type { IsKeyFocus } from './types'

/** A finger gives no focus. */
export const isKeyFocus: IsKeyFocus = () => true
