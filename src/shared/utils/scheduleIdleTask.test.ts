import { scheduleIdleTask } from './scheduleIdleTask'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  Reflect.deleteProperty(globalThis, 'requestIdleCallback')
})

it.each([
  [100, 100],
  [2000, 500],
])('where nothing tells idleness, a time-out of %d runs the task after %d ms', (timeout, expected) => {
  const task = jest.fn()
  scheduleIdleTask(task, { timeout })
  jest.advanceTimersByTime(expected - 1)
  expect(task).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(task).toHaveBeenCalledTimes(1)
})

it('never runs a cancelled task', () => {
  const task = jest.fn()
  scheduleIdleTask(task).cancel()
  jest.runAllTimers()
  expect(task).not.toHaveBeenCalled()
})

it('waits for a moment that is long enough, but not for ever', () => {
  const waiting: IdleRequestCallback[] = []
  globalThis.requestIdleCallback = (callback) => waiting.push(callback)
  const task = jest.fn()
  const meet = (remaining: number) => waiting.shift()?.({ didTimeout: false, timeRemaining: () => remaining })

  scheduleIdleTask(task)
  meet(6)
  expect(task).not.toHaveBeenCalled()
  meet(45)
  expect(task).toHaveBeenCalledTimes(1)

  scheduleIdleTask(task, { timeout: 300 })
  jest.advanceTimersByTime(300)
  meet(0)
  expect(task).toHaveBeenCalledTimes(2)
  expect(waiting).toHaveLength(0)
})
