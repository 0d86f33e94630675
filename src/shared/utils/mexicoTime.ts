const FIELDS = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/Mexico_City',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
  // With `hour12: false` some engines call midnight 24.
  hourCycle: 'h23',
})

/** What calendar and clock say in Mexico City at an instant. Months count from 1. */
export function mexicoTimeOf(instant: Date | number = Date.now()) {
  const parts = Object.fromEntries(FIELDS.formatToParts(instant).map(({ type, value }) => [type, Number(value)]))
  const { year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0 } = parts
  return { year, month, day, hour, minute, second }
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
