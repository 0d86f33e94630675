import type { WhileInView } from './types'

/** The phone's lists scroll apart from the app's own work, so what is out of the window may be looked after as well. */
export const whileInView: WhileInView = (_view, begin) => begin()
