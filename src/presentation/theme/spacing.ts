import { SPACING } from './layoutTokens'

/** The gap on each side of a card in a horizontal carousel. */
export const HORIZONTAL_SPACING = SPACING.xs
