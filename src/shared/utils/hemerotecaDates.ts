/** The dates that the archive holds, as "YYYY-MM-DD". */
export const FIRST_DATE = '1916-10-01'
export const LAST_DATE = '2000-12-31'

const CELLS = 6 * 7

const isoOf = (year: number, month: number, day: number) =>
  new Date(Date.UTC(year, month - 1, day)).toISOString().slice(0, 10)

export const isInArchive = (dateIso: string) => dateIso >= FIRST_DATE && dateIso <= LAST_DATE

/** The date that three typed parts name; null when there is no such day. A year of two digits is none. */
export function parseDateParts({ day, month, year }: Record<'day' | 'month' | 'year', string>) {
  const [y, m, d] = [year, month, day].map((part) => Number.parseInt(part, 10)) as [number, number, number]
  if (!(y >= 100 && m >= 1 && m <= 12 && d >= 1 && d <= 31)) return null
  const dateIso = isoOf(y, m, d)
  // The 31st of February is a day in March.
  return Number(dateIso.slice(5, 7)) === m ? dateIso : null
}

/** "1950-03", some months on. */
export function addMonths(month: string, count: number) {
  const [year, number] = month.split('-').map(Number) as [number, number]
  return isoOf(year, number + count, 1).slice(0, 7)
}

/** The days of six weeks, from the Sunday on which the month begins, or before it. */
export function calendarCells(month: string) {
  const [year, number] = month.split('-').map(Number) as [number, number]
  const weekday = new Date(Date.UTC(year, number - 1, 1)).getUTCDay()
  return Array.from({ length: CELLS }, (_, i) => {
    const dateIso = isoOf(year, number, i + 1 - weekday)
    return {
      dateIso,
      day: Number(dateIso.slice(8)),
      isCurrentMonth: dateIso.startsWith(month),
      isDisabled: !isInArchive(dateIso),
    }
  })
}

const monthName = new Intl.DateTimeFormat('es-MX', { timeZone: 'UTC', month: 'long', year: 'numeric' })

/** "Diciembre De 2000" */
export const monthTitle = (month: string) =>
  monthName.format(new Date(`${month}-01T12:00:00Z`)).replace(/(^|\s)\p{L}/gu, (letter) => letter.toUpperCase())
