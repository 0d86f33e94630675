import { getOptimalAdSize } from './adSizes'
import { bannerHeightFor } from './bannerHeight'

jest.mock('react-native', () => ({}))

it.each([
  [359, 'BANNER', 50 + 18, 'BANNER'],
  [360, 'LARGE_BANNER', 100 + 18, 'MEDIUM_RECTANGLE'],
])('a window %d points wide has a %s in a room of %d, and a %s between notes', (width, sticky, room, box) => {
  expect(getOptimalAdSize('STICKY', width)).toBe(sticky)
  expect(bannerHeightFor(width)).toBe(room)
  expect(getOptimalAdSize('BOX', width)).toBe(box)
  expect(getOptimalAdSize('INTERSTITIAL', width)).toBe('MEDIUM_RECTANGLE')
  expect(getOptimalAdSize('OVERLAY', width)).toBe('FULL_BANNER')
})
