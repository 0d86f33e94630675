import { useByTheClock } from '@/application/common/useByTheClock'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** "Hace 5 min", "Hace 3h", "Hace 2d", and from a week on the day. */
export function timeAgo(receivedAt: string) {
  const time = Date.parse(receivedAt)
  // The newspaper's clock may be ahead of the phone's.
  const elapsed = Math.max(0, Date.now() - time)
  if (elapsed < HOUR) return `Hace ${Math.floor(elapsed / MINUTE)} min`
  if (elapsed < DAY) return `Hace ${Math.floor(elapsed / HOUR)}h`
  if (elapsed < 7 * DAY) return `Hace ${Math.floor(elapsed / DAY)}d`
  return new Date(time).toLocaleDateString('es-MX', { day: 'numeric', month: 'short' })
}

export const useTimeAgo = (receivedAt: string) => useByTheClock(() => timeAgo(receivedAt))
