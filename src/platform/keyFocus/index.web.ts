import type { IsKeyFocus } from './types'

/** A mouse gives it at the beginning of a click, which would miss what moves away. */
export const isKeyFocus: IsKeyFocus = ({ target }) => (target as unknown as Element).matches(':focus-visible')
