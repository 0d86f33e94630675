import type { InterstitialTrigger, SessionStats } from '@/domain/entities/interstitial'
import type { UserType } from '@/domain/entities/usuario'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { decodeJson, readNumber, readRecord, readText } from '@/shared/utils/read'

interface Counter {
  sessionCount: number
  lastShownAt?: number
}

interface FrequencyState extends Counter {
  /** The hour begins with its first ad. */
  hourlyWindowStart: number
  hourlyCount: number
  /** In UTC. */
  dailyDate: string
  dailyCount: number
  perTrigger: Partial<Record<InterstitialTrigger, Counter>>
}

const KEY = 'interstitial-frequency-state'
const HOUR_MS = 3_600_000

const MAX_PER_SESSION = 12
const MAX_PER_HOUR = 8
const MAX_PER_DAY = 22
const MIN_INTERVAL_MS = 50_000

const PEAK_HOURS = [7, 8, 12, 13, 17, 18, 19, 20, 21]
const LAST_NIGHT_HOUR = 6

/** The same for every kind of move. */
const COOLDOWN_MS = 25_000
const MIN_SESSION_MS = 10_000
const MIN_ARTICLES_READ = 1
const MIN_AVERAGE_READING_MS = 10_000

const TRIGGERS: Record<InterstitialTrigger, { maxPerSession: number; afterArticle?: boolean }> = {
  nota_to_nota: { maxPerSession: 10, afterArticle: true },
  nota_to_home: { maxPerSession: 8 },
  // A section is no article, so this move never meets the condition: no ad stands before a section.
  nota_to_section: { maxPerSession: 8, afterArticle: true },
  section_to_nota: { maxPerSession: 10, afterArticle: true },
}

const userFactor = (userType: UserType) => (userType === 'registrado' ? 0.8 : 1)

/** By the reader's own clock: more in the hours when many read, fewer at night. */
function hourFactor() {
  const hour = new Date().getHours()
  return PEAK_HOURS.includes(hour) ? 1.3 : hour <= LAST_NIGHT_HOUR ? 0.7 : 1
}

const limitOf = (base: number, ...factors: number[]) =>
  Math.max(1, Math.floor(factors.reduce((limit, factor) => limit * factor, base)))

const today = () => new Date().toISOString().slice(0, 10)

/** Whether a full-screen ad may come now, and how many came before. */
export class AdFrequencyManager {
  private state?: Promise<FrequencyState>

  /** Why there may be none; null when there may. */
  async refusal(trigger: InterstitialTrigger, userType: UserType, stats: SessionStats): Promise<string | null> {
    const state = await this.current()
    const now = Date.now()
    const user = userFactor(userType)
    const factors = [user, hourFactor()]
    const { maxPerSession, afterArticle } = TRIGGERS[trigger]
    const own = state.perTrigger[trigger] ?? { sessionCount: 0 }
    const isWithin = (ms: number, since?: number) => since !== undefined && now - since < ms

    if (state.sessionCount >= limitOf(MAX_PER_SESSION, ...factors)) return 'session-cap'
    if (state.hourlyCount >= limitOf(MAX_PER_HOUR, ...factors)) return 'hourly-cap'
    if (state.dailyCount >= limitOf(MAX_PER_DAY, ...factors)) return 'daily-cap'
    if (isWithin(MIN_INTERVAL_MS, state.lastShownAt)) return 'global-cooldown'
    if (own.sessionCount >= limitOf(maxPerSession, user)) return 'trigger-cap'
    if (isWithin(COOLDOWN_MS, own.lastShownAt)) return 'trigger-cooldown'
    if (isWithin(MIN_SESSION_MS, stats.sessionStart)) return 'session-too-short'
    if (stats.articlesOpened < MIN_ARTICLES_READ) return 'insufficient-articles'
    if (stats.averageReadingTimeMs < MIN_AVERAGE_READING_MS) return 'low-reading-time'
    if (afterArticle && !stats.consecutiveArticleNavigations) return 'insufficient-consecutive-navigation'
    return null
  }

  /** An ad was shown. */
  async registerImpression(trigger: InterstitialTrigger) {
    const state = await this.current()
    const lastShownAt = Date.now()
    state.sessionCount++
    state.hourlyCount++
    state.dailyCount++
    state.lastShownAt = lastShownAt
    state.perTrigger[trigger] = { sessionCount: (state.perTrigger[trigger]?.sessionCount ?? 0) + 1, lastShownAt }
    await safeAsyncStorage.setItem(KEY, JSON.stringify(state))
  }

  /** The counts of this hour and this day. */
  private async current() {
    const state = await (this.state ??= load())
    if (Date.now() - state.hourlyWindowStart >= HOUR_MS) {
      state.hourlyWindowStart = Date.now()
      state.hourlyCount = 0
    }
    if (state.dailyDate !== today()) {
      state.dailyDate = today()
      state.dailyCount = 0
    }
    return state
  }
}

/** A session ends with the app, so its counts begin at 0 whatever was stored. */
async function load(): Promise<FrequencyState> {
  const stored = readRecord(decodeJson(await safeAsyncStorage.getItem(KEY)))
  const triggers = readRecord(stored.perTrigger)
  const shownAt = (counter: unknown): Counter => ({
    sessionCount: 0,
    lastShownAt: readNumber(readRecord(counter).lastShownAt),
  })
  return {
    ...shownAt(stored),
    hourlyWindowStart: readNumber(stored.hourlyWindowStart, 0),
    hourlyCount: readNumber(stored.hourlyCount, 0),
    dailyDate: readText(stored.dailyDate),
    dailyCount: readNumber(stored.dailyCount, 0),
    perTrigger: Object.fromEntries(Object.keys(TRIGGERS).map((trigger) => [trigger, shownAt(triggers[trigger])])),
  }
}
