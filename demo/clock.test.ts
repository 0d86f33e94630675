import { runInNewContext } from 'node:vm'
import { clockFrom, pageClock } from './clock'

it('starts at the given date, in the newspaper and in the page', () => {
  const shift = clockFrom('2026-06-11T20:10:00Z')() - Date.now()
  const script = pageClock(shift).replace(/<\/?script>/g, '')
  const seen = runInNewContext(`${script};
    [new Date().toISOString(), new Date(Date.now()).toISOString(), new Date(0).toISOString(), new Date() instanceof Date]`)
  expect(seen).toEqual([
    expect.stringMatching(/^2026-06-11T20:10/),
    expect.stringMatching(/^2026-06-11T20:10/),
    '1970-01-01T00:00:00.000Z',
    true,
  ])
  expect(() => clockFrom('mañana')).toThrow('DEMO_NOW')
})
