import { MEXICO_OFFSET_MS } from './mexicoTime'

/** A date as the app shows it, in Mexico City's time. */
export interface FechaParts {
  /** Two digits, like `month`, `hours` (24-hour clock) and `minutes`. */
  day: string
  month: string
  year: number
  hours: string
  minutes: string
  /** "05/03/2024 | 16:30" */
  formatted: string
  /** Milliseconds since the epoch. */
  timestamp: number
}

const NO_DATE: FechaParts = { day: '', month: '', year: 0, hours: '', minutes: '', formatted: '', timestamp: 0 }

export const MONTHS = [
  'enero',
  'febrero',
  'marzo',
  'abril',
  'mayo',
  'junio',
  'julio',
  'agosto',
  'septiembre',
  'octubre',
  'noviembre',
  'diciembre',
]

/** The last summer time ended here. */
const END_OF_SUMMER_TIME = Date.UTC(2022, 9, 30, 7)

let formatter: Intl.DateTimeFormat | undefined

function inMexicoCity(timestamp: number): FechaParts {
  // The platform's own calendar takes long to load on a phone, and today's news does without it.
  if (timestamp >= END_OF_SUMMER_TIME) {
    const [year, month, day, hour, minute] = new Date(timestamp + MEXICO_OFFSET_MS).toISOString().split(/[-T:]/)
    return toParts({ year, month, day, hour, minute }, timestamp)
  }
  formatter ??= new Intl.DateTimeFormat('es-MX', {
    timeZone: 'America/Mexico_City',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    // `hour12: false` would write midnight as 24.
    hourCycle: 'h23',
  })
  return toParts(
    Object.fromEntries(formatter.formatToParts(timestamp).map((part) => [part.type, part.value])),
    timestamp,
  )
}

function toParts(texts: Partial<Record<string, string>>, timestamp: number): FechaParts {
  const { day = '', month = '', year = '', hour = '', minute = '' } = texts
  return {
    day,
    month,
    year: Number(year),
    hours: hour,
    minutes: minute,
    formatted: `${day}/${month}/${year} | ${hour}:${minute}`,
    timestamp,
  }
}

/** The start of a day in Mexico City; a day that its month does not have gives no date. */
function startOfDay(year: number, monthIndex: number, day: number) {
  // Midnight there without summer time, which ended in 2022; with it, 01:00.
  const early = Date.UTC(year, monthIndex, day, 6)
  const fecha = inMexicoCity(early - Number(inMexicoCity(early).hours) * 3_600_000)
  return Number(fecha.day) === day && Number(fecha.month) === monthIndex + 1 ? fecha : NO_DATE
}

function parse(date: string | Date) {
  if (typeof date === 'string') {
    const [, day, month = '', year] = /\b(\d{1,2})\s+de\s+(\w+)\s+de\s+(\d{4})\b/i.exec(date) ?? []
    const monthIndex = MONTHS.indexOf(month.toLowerCase())
    if (monthIndex >= 0) return startOfDay(Number(year), monthIndex, Number(day))

    const dayOnly = /^(\d{4})-(\d\d)-(\d\d)$/.exec(date)
    if (dayOnly) return startOfDay(Number(dayOnly[1]), Number(dayOnly[2]) - 1, Number(dayOnly[3]))
  }
  const timestamp = new Date(date).getTime()
  // Some engines write an invalid date as the epoch instead of refusing it.
  return Number.isNaN(timestamp) ? NO_DATE : inMexicoCity(timestamp)
}

/** Reads "5 de marzo de 2024", an ISO text or a date; anything else gives empty parts. */
export function parseFecha(date?: string | Date | null): FechaParts {
  try {
    return date ? parse(date) : NO_DATE
  } catch {
    return NO_DATE
  }
}
