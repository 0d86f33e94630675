import type { Score, WorldCupFixture } from '@/domain/entities/mundial'
import { MEXICO_OFFSET_MS, mexicoDateOf } from './mexicoTime'
import { entryOf } from './read'

const LIVE = ['1H', 'HT', '2H', 'ET', 'BT', 'P']
const TERMINAL = ['FT', 'AET', 'PEN', 'PST', 'CANC', 'ABD', 'AWD', 'WO']
const PLAYED = ['FT', 'AET', 'PEN']

/** In play, its breaks included. */
export const isLiveForPolling = (status: string) => LIVE.includes(status)
/** Nothing more will happen to it. */
export const isTerminalStatus = (status: string) => TERMINAL.includes(status)
/** Played to its end, unlike one that was called off. */
export const isPlayed = (status: string) => PLAYED.includes(status)

const hasNumber = ({ home, away }: Score) => home !== null || away !== null

/** The score that every list shows of a match; null while it has none. */
export function scoreOf({ status, goals, score }: WorldCupFixture): Score | null {
  if (status === 'FT') return score.fulltime
  // After extra time only the goals count it.
  if (isPlayed(status) || isLiveForPolling(status)) return hasNumber(goals) ? goals : score.fulltime
  return null
}

// The formatters are given Mexico City's wall clock as if it were UTC's.
const ZONE = { timeZone: 'UTC' }
const TIME = new Intl.DateTimeFormat('es-MX', { ...ZONE, hour: '2-digit', minute: '2-digit', hourCycle: 'h23' })
const DATE = new Intl.DateTimeFormat('es-MX', {
  ...ZONE,
  weekday: 'long',
  day: 'numeric',
  month: 'short',
  year: 'numeric',
})
const DAY = new Intl.DateTimeFormat('es-MX', { ...ZONE, weekday: 'short', day: 'numeric', month: 'short' })

/** Formatting takes its time on a phone, and every answer brings the same kickoffs again. */
function remembered(format: (milliseconds: number) => string) {
  const known = new Map<number, string>()
  return (seconds: number) => {
    const text = known.get(seconds) ?? format(seconds * 1000)
    known.set(seconds, text)
    return text
  }
}

// Days and hours of the World Cup are Mexico City's, wherever the reader is. Kickoffs are seconds since 1970.

export const formatTimeCDMX = remembered((time) => TIME.format(time + MEXICO_OFFSET_MS))
export const formatDateCDMX = remembered((time) => DATE.format(time + MEXICO_OFFSET_MS))
/** "dom 28 de jun", where there is little room. */
export const formatDayCDMX = remembered((time) => DAY.format(time + MEXICO_OFFSET_MS))
const isoDateOf = remembered(mexicoDateOf)
/** Only kickoffs come again: an instant of its own is not remembered. */
export const formatISODateCDMX = (instant: Date | number) =>
  typeof instant === 'number' ? isoDateOf(instant) : mexicoDateOf(instant)
export const getFixtureISODateCDMX = ({ timestamp }: WorldCupFixture) => formatISODateCDMX(timestamp)

/** "2026-06-30" and 1 give "2026-07-01"; what is no date comes back as it is. */
export function addDaysToISODate(date: string, days: number) {
  if (!/^\d{4}-\d\d-\d\d$/.test(date)) return date
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number)
  return new Date(Date.UTC(year, month - 1, day + days)).toISOString().slice(0, 10)
}

/** The service files matches by their UTC date, and an evening in Mexico is the next day there. */
export const getUTCFixtureQueryDatesForCDMXDate = (date: string) => [date, addDaysToISODate(date, 1)] as const

export const filterFixturesByCDMXDate = (fixtures: WorldCupFixture[], date: string) =>
  fixtures.filter((fixture) => getFixtureISODateCDMX(fixture) === date)

/** One record for each match: the last one, at the place of the first. */
export const mergeFixturesById = (fixtures: WorldCupFixture[]) => [
  ...new Map(fixtures.map((fixture) => [fixture.id, fixture])).values(),
]

const ROUNDS: Record<string, string> = {
  'Round of 32': 'Ronda de 32',
  'Round of 16': 'Octavos',
  'Quarter-finals': 'Cuartos',
  'Semi-finals': 'Semis',
  '3rd Place': '3er lugar',
  Final: 'Final',
}

export function formatRound(round: string) {
  const [, day] = /^Group Stage *- *(\d+)$/i.exec(round) ?? []
  return day ? `Ronda ${day}` : (entryOf(ROUNDS, round) ?? round)
}
