import { act, renderHook } from '@testing-library/react-native'
import { makeNota } from '../../../test/makeNota'
import { useVizozodFeed } from './useVizozodFeed'

const mixOf = (prefix: string, count = 45) =>
  Array.from({ length: count }, (_, i) => ({ ...makeNota({ id: `${prefix}${i}` }), collectionName: 'Principal' }))

const early = mixOf('EARLY')
const late = mixOf('LATE')

function open() {
  const hook = renderHook(useVizozodFeed, { initialProps: early })
  return { ...hook, feed: () => hook.result.current, first: () => hook.result.current.items[0]!.id }
}

it('follows the news only until the reader moves on', () => {
  const { feed, first, rerender } = open()
  rerender(late)
  expect(first()).toBe('LATE0')

  act(() => feed().setPlace(2))
  rerender(early)
  expect(first()).toBe('LATE0')

  const { round } = feed()
  act(() => feed().resume())
  expect(first()).toBe('EARLY0')
  expect(feed()).toMatchObject({ place: 0, round: round + 1 })
})

it('keeps the place of a reader who comes back to the first page, and begins again for one who was further', () => {
  const { feed } = open()
  act(() => feed().setPlace(5))
  act(() => feed().resume())
  expect(feed()).toMatchObject({ place: 5, round: 0 })

  act(() => feed().showMore())
  expect(feed().items).toHaveLength(52)
  act(() => feed().setPlace(30))
  act(() => feed().resume())
  expect(feed()).toMatchObject({ place: 0, round: 1 })
  expect(feed().items).toHaveLength(26)
})
