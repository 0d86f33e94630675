import { getFontSize, scaleTextStyle } from './textScale'

test.each([
  [1, 16, 21],
  [1.3, 20.8, 29],
  [1.6, 25.6, 38],
])('at %d times the size, text of 16 points is %d with lines of %d', (multiplier, fontSize, lineHeight) => {
  const style = { fontSize: 16, lineHeight: 99, color: 'red' }
  const scaled = scaleTextStyle(style, multiplier)
  expect(scaled).toEqual({ fontSize: expect.closeTo(fontSize), lineHeight, color: 'red' })
})

test('a style without a size comes back as it is', () => {
  const style = { color: 'red' }
  expect(scaleTextStyle(style, 1.6)).toBe(style)
  expect(scaleTextStyle(undefined, 1.6)).toEqual({})
  expect(getFontSize(style)).toBe(14)
})
