/** How wide a letter of the app's typeface is on average, as a share of its size. Capitals are wider. */
const LETTER = 0.56
const CAPITAL = 0.74

/** Smaller letters nobody reads: then a word breaks. */
export const SMALLEST = 10.5

/** The largest readable size up to `size` at which no word of the text has to be broken. */
export function fitWords(text: string, width: number, size: number, { capitals = false, letterSpacing = 0 } = {}) {
  const longest = Math.max(1, ...text.split(/\s+/).map((word) => word.length))
  const fitting = Math.floor((width / longest - letterSpacing) / (capitals ? CAPITAL : LETTER))
  return Math.min(size, Math.max(SMALLEST, fitting))
}
