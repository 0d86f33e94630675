/**
 * Mexico City has been six hours behind since its last summer time ended in October 2022. A phone whose list of time zones
 * is older would still turn its clock every spring.
 */
export const MEXICO_OFFSET_MS = -6 * 3_600_000

/** What calendar and clock say in Mexico City at an instant. Months count from 1. */
export function mexicoTimeOf(instant: Date | number = Date.now()) {
  const there = new Date(Number(instant) + MEXICO_OFFSET_MS)
  return {
    year: there.getUTCFullYear(),
    month: there.getUTCMonth() + 1,
    day: there.getUTCDate(),
    hour: there.getUTCHours(),
    minute: there.getUTCMinutes(),
    second: there.getUTCSeconds(),
  }
}

const two = (number: number) => String(number).padStart(2, '0')

/** The calendar day in Mexico City, as "2026-03-04". */
export function mexicoDateOf(instant?: Date | number) {
  const { year, month, day } = mexicoTimeOf(instant)
  return `${year}-${two(month)}-${two(day)}`
}

/** Mexico City's wall clock, to the second, in milliseconds as if the phone hung on the same wall. */
export function getMexicoTimestamp() {
  const { year, month, day, hour, minute, second } = mexicoTimeOf()
  return new Date(year, month - 1, day, hour, minute, second).getTime()
}
