import type { EmbedProps } from './types'

/** Undefined for an attribute that holds no number, such as "auto", and for a share of the page: that is no size. */
function readPoints(text = '') {
  const points = text.includes('%') ? NaN : parseInt(text, 10)
  return Number.isNaN(points) ? undefined : points
}

/** A frame keeps the size that the article gives it, or shrinks to the window in proportion. */
export function frameSize({ attributes }: EmbedProps['element'], windowWidth: number) {
  const width = readPoints(attributes.width) ?? windowWidth
  const height = readPoints(attributes.height) ?? Math.round((width * 9) / 16)
  const shownWidth = Math.min(width, windowWidth)
  const ratio = width && height ? width / height : 16 / 9
  return { width: shownWidth, height: Math.round(shownWidth / ratio) }
}
