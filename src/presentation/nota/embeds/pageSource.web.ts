import type { pageSource as PageSource } from './pageSource'

/**
 * A browser gives our own pages no origin, nor any page inside them, and players and posts do not work without theirs.
 * Its frames fit their pages by themselves.
 */
export const pageSource: typeof PageSource = ({ address }) => ({ uri: address })
