import { watchCoverVideo, type Sight } from './watchCoverVideo'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const moving = new Set<string>()

function show(name: string, sight: Partial<Sight>) {
  const place = { left: 0, top: 0, visibleRatio: 1, ...sight }
  const setActive = (isActive: boolean) => void (isActive ? moving.add(name) : moving.delete(name))
  const remove = watchCoverVideo(async () => ({ ...place }), setActive)
  return { remove, scrollTo: (next: Partial<Sight>) => Object.assign(place, next) }
}

/** What moves after the reader has looked at the page for a moment. */
const look = async (ms = 500) => {
  await jest.advanceTimersByTimeAsync(ms)
  return [...moving]
}

it('moves one at a time: the best seen, then the highest, then the first', async () => {
  const videos = [
    show('low', { top: 400 }),
    show('first', { top: 100 }),
    show('second', { top: 100 }),
    show('cut', { top: 0, visibleRatio: 0.9 }),
  ]
  expect(await look()).toEqual(['first'])
  videos[1]!.remove()
  expect(await look()).toEqual(['second'])
  videos.forEach(({ remove }) => remove())
})

it('lets the one that moves go on until it is hardly seen', async () => {
  const [a, b] = [show('a', { visibleRatio: 0.8 }), show('b', { visibleRatio: 0.79 })]
  expect(await look()).toEqual(['a'])
  b.scrollTo({ visibleRatio: 1 })
  expect(await look()).toEqual(['a'])
  a.scrollTo({ visibleRatio: 0.79 })
  expect(await look(250)).toEqual(['b'])
  a.remove()
  b.remove()
  expect(jest.getTimerCount()).toBe(0)
})

it('begins nothing while the page is being scrolled', async () => {
  const video = show('a', {})
  for (let top = 0; top < 300; top += 50) {
    video.scrollTo({ top })
    expect(await look(250)).toEqual([])
  }
  expect(await look()).toEqual(['a'])
  video.remove()
})
