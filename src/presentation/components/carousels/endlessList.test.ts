import { restBetweenEnds, restInMiddleCopy } from './endlessList'

it.each([
  // count, came to rest at, stays at
  [4, 2, 6],
  [4, 9, 5],
  [4, 6, 6],
  [3, 1, 4],
  [3, 7, 4],
  [1, 0, 1],
  [1, 2, 1],
])('with %i notes, entry %i gives way to entry %i of the middle copy', (count, entry, place) => {
  expect(restInMiddleCopy(entry, count)).toBe(place)
})

it.each([
  [2, 0, 2],
  [2, 1, 1],
  [2, 4, 4],
  [2, 5, 3],
  [1, 0, 1],
  [1, 2, 1],
])('with %i notes, only the ends move: entry %i rests at %i', (count, entry, place) => {
  expect(restBetweenEnds(entry, count)).toBe(place)
})
