import { safeScrollToIndex } from './safeScrollToIndex'

const failure = new Error('not measured')
const list = { scrollToIndex: jest.fn().mockRejectedValue(failure), scrollToOffset: jest.fn() }
const onError = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

it('finds an item that is not measured by its width', async () => {
  safeScrollToIndex({ current: list }, { index: 3, itemWidth: 120, onError })
  await jest.runAllTimersAsync()
  expect(list.scrollToIndex).toHaveBeenCalledWith({ index: 3, animated: false, viewPosition: 0.5 })
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 360, animated: false })
  expect(onError).not.toHaveBeenCalled()
})

it('tells the caller when nothing helps', async () => {
  safeScrollToIndex({ current: list }, { index: 3, onError })
  await jest.runAllTimersAsync()
  expect(onError).toHaveBeenCalledWith(failure)
})
