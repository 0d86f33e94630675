import { scheduleIdleTask } from './scheduleIdleTask'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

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
