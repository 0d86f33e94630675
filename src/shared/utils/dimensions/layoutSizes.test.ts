import { getImpresoGridSizes, getResponsiveAvatarSizes, getResponsiveCarouselSizes } from './layoutSizes'

test.each([
  [375, { cardW: 318.75, gapPx: 15, snap: 375, sidePad: 0 }],
  [1024, { cardW: 665.6, gapPx: 40.96, snap: 706.56, sidePad: 158.72 }],
])('a carousel %d points wide rests with its card in the middle', (width, sizes) => {
  const close = Object.fromEntries(Object.entries(sizes).map(([key, value]) => [key, expect.closeTo(value)]))
  expect(getResponsiveCarouselSizes(width)).toMatchObject(close)
})

test('three pages of the printed edition and their gaps fill the width', () => {
  expect([375, 768].map((width) => getImpresoGridSizes(width).itemWidth)).toEqual([109, 232])
})

test('an author’s picture grows with the window up to a limit', () => {
  expect([360, 400, 800].map((width) => getResponsiveAvatarSizes(width).avatarSize)).toEqual([54, 60, 80])
})
