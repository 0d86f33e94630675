import { getContentHorizontalPadding, getDeviceCategory, getResponsiveColumns } from './breakpoints'
import {
  getAvatarSize,
  getNavbarBottomHeight,
  getNewsCardImageSize,
  getSidebarWidth,
  METADATA,
  scaleFont,
} from './layoutTokens'

test.each([
  [24, 375, 24],
  [24, 414, 25],
  [24, 360, 23],
  [24, 768, 35],
  [24, 1024, 35],
  [24, 280, 20],
  // Exactly a half, which another order of the operations would round down.
  [10, 768, 15],
])('a type size of %d is, in a window %d points wide, %d', (size, width, scaled) => {
  expect(scaleFont(size, width)).toBe(scaled)
})

test.each([
  [699, 48],
  [700, 56],
  [849, 56],
  [850, 62],
  [1000, 68],
])('in a window %d points high the bottom bar is %d high', (height, bar) => {
  expect(getNavbarBottomHeight(height)).toBe(bar)
})

test.each([
  [359, 'phone', 80, 100, 305.15],
  [360, 'phone', 90, 100, 306],
  [414, 'phone', 96, 120, 351.9],
  [480, 'smallTablet', 96, 120, 408],
  [767, 'smallTablet', 96, 120, 651.95],
  [768, 'tablet', 112, 150, 499.2],
  [1023, 'tablet', 112, 150, 664.95],
  [1024, 'largeTablet', 112, 180, 665.6],
])('a window %d points wide is a %s with its own sizes', (width, device, avatar, picture, sidebar) => {
  expect(getDeviceCategory(width)).toBe(device)
  expect(getAvatarSize(width, 'voices')).toBe(avatar)
  expect(getNewsCardImageSize(width)).toEqual({ width: picture, height: picture })
  expect(getSidebarWidth(width)).toBeCloseTo(sidebar)
})

test('a column of text stays centred and columns stay wide enough', () => {
  expect([672, 700, 1024].map((width) => getContentHorizontalPadding(width))).toEqual([16, 16, 176])
  expect([299, 900, 2000].map((width) => getResponsiveColumns(width))).toEqual([1, 3, 4])
})

test('the metadata row has room for two lines', () => {
  expect(METADATA.containerHeight).toBe(45)
})
