import { getCapturedErrors, setupGlobalErrorHandler } from './errorCapture'

const write = jest.fn()

beforeAll(() => {
  jest.useFakeTimers()
  console.error = write
  setupGlobalErrorHandler()
})

it('passes every line on and keeps the errors for a moment, fifty at most', () => {
  console.error('[RE1]', new Error('logged'))
  expect(write).toHaveBeenCalledWith('[RE1]', new Error('logged'))
  expect(getCapturedErrors()).toEqual([])

  for (let i = 0; i < 60; i++) console.error(new TypeError(`broken ${i}`))
  expect(write).toHaveBeenCalledTimes(61)
  expect(getCapturedErrors()).toHaveLength(50)
  expect(getCapturedErrors()[0]).toMatchObject({ type: 'TypeError', message: 'broken 0' })

  jest.advanceTimersByTime(2000)
  expect(getCapturedErrors()).toEqual([])
  console.error(new Error('again'))
  expect(getCapturedErrors()).toHaveLength(1)
})
