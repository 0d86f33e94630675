import type { PageData } from '@/domain/entities/flipbook'
import { calculateViewportImageRect } from './geometry'
import { centredOn, panned, pinched } from './legacyZoom'
import { toViewItems } from './viewItems'
import { getZoomConfig } from './zoomLimits'

const page = (id: number, more: Partial<PageData> = {}): PageData => ({
  id,
  url: `/pages/${id}.jpg`,
  urlt: `/thumbs/${id}.jpg`,
  doble: '1',
  ...more,
})

it.each([
  ['three halves in a row', [page(1), page(2), page(3)], [[1, '/pages/2.jpg'], [3]]],
  ['a half beside a single page', [page(1), page(2, { doble: '0' }), page(3)], [[1], [2], [3]]],
  [
    'a supplement, whose halves stand alone',
    [page(1, { spreadBehavior: 'single' }), page(2), page(3)],
    [[1], [2, '/pages/3.jpg']],
  ],
])('joins %s', (_, pages, joined) => {
  expect(toViewItems(pages).map(({ id, urlRight }) => (urlRight ? [id, urlRight] : [id]))).toEqual(joined)
})

it.each([
  [{ width: 390, height: 700 }, { width: 1000, height: 1600 }, 'top', { x: 0, y: 0, width: 390, height: 624 }],
  [{ width: 390, height: 600 }, { width: 1.2, height: 1 }, 'center', { x: 0, y: 137.5, width: 390, height: 325 }],
  [{ width: 800, height: 360 }, { width: 1.2, height: 1 }, 'top', { x: 184, y: 0, width: 432, height: 360 }],
  [{ width: -5, height: 100 }, { width: 1, height: 1 }, 'top', { x: 0, y: 0, width: 0, height: 100 }],
] as const)('shows in %j a picture of %j whole', (viewport, content, alignment, rect) => {
  expect(calculateViewportImageRect(viewport, content, alignment)).toEqual(rect)
})

it('lets a double page come closer than a single one', () => {
  expect(getZoomConfig(false, true)).toMatchObject({ minZoom: 1, maxZoom: 8, doubleTapZoom: 4, resetThreshold: 1.1 })
  expect(getZoomConfig(true)).toMatchObject({ maxZoom: 3, doubleTapZoom: 2 })
  expect(getZoomConfig(false, true, { maxZoom: 5 })).toMatchObject({ maxZoom: 10, doubleTapZoom: 4 })
})

describe('zoom with springs', () => {
  const frame = {
    area: { width: 390, height: 700 },
    picture: { x: 0, y: 0, width: 390, height: 624 },
    isCentred: false,
  }
  const atRest = { scale: 1, translation: { x: 0, y: 0 } }

  it.each([
    ['in the text', { x: 300, y: 400 }, { x: -262.5, y: -650 }],
    ['near the top, which stays at the top', { x: 100, y: 100 }, { x: 237.5, y: 0 }],
    ['below the page, which ends at its foot', { x: 100, y: 650 }, { x: 237.5, y: -860 }],
  ])('centres a double tap %s', (_, tap, translation) => {
    expect(centredOn(tap, 2.5, frame)).toEqual(translation)
  })

  it('keeps the point between the fingers, and stops at the limits', () => {
    const start = { ...atRest, focal: { x: 300, y: 200 } }
    const { scale, translation } = pinched(start, 2, 4, frame)
    expect([scale, translation.x, translation.y].map((value) => Number(value.toFixed(2)))).toEqual([1.55, -57.75, -110])
    expect(pinched(start, 20, 4, frame).scale).toBe(4)
    expect(pinched(start, 0.1, 4, frame)).toEqual(atRest)
  })

  it('moves slower than the finger the closer the reader is', () => {
    expect(panned({ x: 0, y: -100 }, { x: -100, y: 0 }, 2, frame)).toEqual({ x: -35, y: -100 })
  })
})
