/**
 * An endless carousel holds its notes three times over and opens on the first of the middle copy. Where it comes to
 * rest outside that copy it moves by one copy's length, which shows the same note and leaves room on both sides.
 */
export const COPIES = 3

/** The same note's entry in the middle copy. */
export function restInMiddleCopy(entry: number, count: number) {
  if (entry < count) return entry + count
  if (entry >= 2 * count) return entry - count
  return entry
}

/** Stays wherever the reader can still go both ways. */
export function restBetweenEnds(entry: number, count: number) {
  const isEnd = entry === 0 || entry === COPIES * count - 1
  return isEnd ? restInMiddleCopy(entry, count) : entry
}
