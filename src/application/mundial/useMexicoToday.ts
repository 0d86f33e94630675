import { mexicoDateOf } from '@/shared/utils/mexicoTime'
import { useByTheClock } from '../common/useByTheClock'

/** Mexico City's calendar day, such as "2026-06-11", also for a screen that stays open past midnight. */
export const useMexicoToday = () => useByTheClock(() => mexicoDateOf())
