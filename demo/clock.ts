/**
 * A clock that starts at the given date, such as 2026-06-11T20:10:00Z, and goes on from there: part of what the
 * newspaper shows has a day of its own. Without a date, the machine's clock.
 */
export function clockFrom(start = process.env.DEMO_NOW) {
  if (!start) return Date.now
  const shift = Date.parse(start) - Date.now()
  if (Number.isNaN(shift)) throw new Error(`DEMO_NOW must be a date such as 2026-06-11T20:10:00Z, not "${start}"`)
  return () => Date.now() + shift
}

/** Moves a page's clock by `shift` milliseconds. It runs before the app, which so needs to know nothing of it. */
export const pageClock = (shift: number) => `<script>
  (() => {
    const now = Date.now
    Date.now = () => now() + ${shift}
    Date = new Proxy(Date, {
      construct: (date, given, target) => Reflect.construct(date, given.length ? given : [date.now()], target),
      apply: (date) => String(new date(date.now())),
    })
  })()
</script>`
