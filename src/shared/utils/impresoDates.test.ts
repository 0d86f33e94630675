import { calculateExpirationTimestamp, calculateImpresoDate, editionDateFromISO } from './impresoDates'

it.each([
  ['2026-03-01T11:59:59Z', '20260228'],
  ['2026-03-01T12:00:00Z', '20260301'],
  // Midnight in Mexico City.
  ['2026-01-01T06:00:00Z', '20251231'],
])('at %s the edition of %s is current', (instant, date) => {
  expect(calculateImpresoDate(new Date(instant))).toBe(date)
})

it('opens the edition of the day that a list names, whatever the hour', () => {
  for (const date of ['2026-03-05', '2026-03-05T23:59:59Z', '2026-03-05T02:00:00Z']) {
    expect(calculateImpresoDate(editionDateFromISO(date))).toBe('20260305')
  }
})

it('expires a quarter of an hour before the next edition', () => {
  expect(new Date(calculateExpirationTimestamp('20251231')).toISOString()).toBe('2026-01-01T11:45:00.000Z')
})
