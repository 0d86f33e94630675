import sharp from 'sharp'
import { isPictureName, pictureRatio, renderPicture } from '.'
import { PICTURES, type PictureName } from './names'

test('every picture in the list exists', () => {
  for (const name of Object.keys(PICTURES) as PictureName[]) expect(pictureRatio(name)).toBeGreaterThan(0)
  expect(isPictureName('toString')).toBe(false)
})

test.each([
  ['is rounded up to a step', 150, 200],
  ['stops at the width of the source', 5000, 600],
])('the width %s', async (_, asked, given) => {
  const [first, second] = await Promise.all([renderPicture('retrato-1', asked), renderPicture('retrato-1', asked)])
  expect(await sharp(first).metadata()).toMatchObject({ format: 'jpeg', width: given, isProgressive: true })
  expect(second.equals(first)).toBe(true)
})
