import type { Orientation } from './types'

/** A browser's window has the form that the reader gives it. */
export const orientation: Orientation = {
  async lock() {},
  async release() {},
  isHeldUpright: false,
}
