import { mexicoTimeOf } from './mexicoTime'

const DAY = 86_400_000

/** A new edition takes over at six in the morning. */
const FIRST_HOUR = 6

const compact = (time: number) => new Date(time).toISOString().slice(0, 10).replaceAll('-', '')

/** The edition that is current at an instant, by its date in Mexico City, such as "20260305". */
export function calculateImpresoDate(instant: Date | number) {
  const { year, month, day, hour } = mexicoTimeOf(instant)
  return compact(Date.UTC(year, month - 1, hour < FIRST_HOUR ? day - 1 : day))
}

/** A quarter of an hour before the next edition takes over. */
export function calculateExpirationTimestamp(impresoDate: string) {
  const [year, month, day] = [0, 4, 6].map((at, i) => Number(impresoDate.slice(at, i ? at + 2 : 4)))
  return Date.UTC(year!, month! - 1, day! + 1, 11, 45)
}

/** The oldest edition date that is kept when editions stay this many days. */
export const getCutoffDate = (days: number) => compact(Date.now() - days * DAY)

/** Noon in London is six in the morning in Mexico City, when the edition of that day is current. */
export function editionDateFromISO(date: string) {
  return new Date(`${date.slice(0, 10)}T12:00:00Z`)
}
