import type {
  FrequencyDecision,
  InterstitialContext,
  InterstitialFrequencyState,
  InterstitialTrigger,
  InterstitialTriggerConfig,
} from '@/domain/entities/interstitial'
import type { UserType } from '@/domain/entities/usuario'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { decodeJson, readNumber, readRecord, readText } from '@/shared/utils/read'

const KEY = 'interstitial-frequency-state'
const HOUR_MS = 3_600_000

const CONFIG = {
  global: { maxAdsPerSession: 12, maxAdsPerHour: 8, maxAdsPerDay: 22, minIntervalBetweenAds: 50_000 },
  byUserType: { anonimo: { multiplier: 1 }, registrado: { multiplier: 0.8 } } as Partial<
    Record<UserType, { multiplier: number }>
  >,
  /** By the reader's own clock: more in the hours when many read, fewer at night. */
  timeOfDay: {
    peakHours: [7, 8, 12, 13, 17, 18, 19, 20, 21],
    peakMultiplier: 1.3,
    offPeakHours: [0, 1, 2, 3, 4, 5, 6],
    offPeakMultiplier: 0.7,
  },
}

const getUserMultiplier = (userType: UserType) => CONFIG.byUserType[userType]?.multiplier ?? 1

function getTimeOfDayMultiplier() {
  const { peakHours, peakMultiplier, offPeakHours, offPeakMultiplier } = CONFIG.timeOfDay
  const hour = new Date().getHours()
  if (peakHours.includes(hour)) return peakMultiplier
  return offPeakHours.includes(hour) ? offPeakMultiplier : 1
}

const getEffectiveLimit = (base: number, ...multipliers: number[]) =>
  Math.max(1, Math.floor(multipliers.reduce((limit, multiplier) => limit * multiplier, base)))

const today = () => new Date().toISOString().slice(0, 10)

/** Whether a full-screen ad may come now, and how many came before. */
export class AdFrequencyManager {
  private static instance?: AdFrequencyManager

  static getInstance() {
    return (this.instance ??= new AdFrequencyManager())
  }

  private state?: Promise<InterstitialFrequencyState>

  async canShowAd(
    trigger: InterstitialTrigger,
    context: Pick<InterstitialContext, 'userType' | 'sessionStats'>,
    config: InterstitialTriggerConfig,
  ): Promise<FrequencyDecision> {
    const reason = refusal(await this.currentState(), trigger, context, config)
    return { allowed: !reason, reason, trigger }
  }

  /** An ad was shown. */
  async registerImpression(trigger: InterstitialTrigger) {
    const state = await this.currentState()
    const lastShownAt = Date.now()
    state.sessionCount++
    state.hourlyCount++
    state.dailyCount++
    state.lastShownAt = lastShownAt
    state.perTrigger[trigger] = { sessionCount: state.perTrigger[trigger].sessionCount + 1, lastShownAt }
    await safeAsyncStorage.setItem(KEY, JSON.stringify(state))
  }

  /** With the counts of this hour and this day. */
  private async currentState() {
    const state = await (this.state ??= loadState())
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

function refusal(
  state: InterstitialFrequencyState,
  trigger: InterstitialTrigger,
  { userType, sessionStats }: Pick<InterstitialContext, 'userType' | 'sessionStats'>,
  config: InterstitialTriggerConfig,
) {
  const { maxAdsPerSession, maxAdsPerHour, maxAdsPerDay, minIntervalBetweenAds } = CONFIG.global
  const multipliers = [getUserMultiplier(userType), getTimeOfDayMultiplier()]
  const own = state.perTrigger[trigger]
  const isWithin = (ms = 0, since = -Infinity) => Date.now() - since < ms

  if (state.sessionCount >= getEffectiveLimit(maxAdsPerSession, ...multipliers)) return 'session-cap'
  if (state.hourlyCount >= getEffectiveLimit(maxAdsPerHour, ...multipliers)) return 'hourly-cap'
  if (state.dailyCount >= getEffectiveLimit(maxAdsPerDay, ...multipliers)) return 'daily-cap'
  if (isWithin(minIntervalBetweenAds, state.lastShownAt)) return 'global-cooldown'
  if (own.sessionCount >= getEffectiveLimit(config.maxPerSession, getUserMultiplier(userType))) return 'trigger-cap'
  if (isWithin(config.cooldownMs, own.lastShownAt)) return 'trigger-cooldown'

  const { minArticlesRead = 0, minAverageReadingTimeMs = 0, requireConsecutiveNavigations = 0 } = config
  if (isWithin(config.sessionStartDelayMs, sessionStats.sessionStart)) return 'session-too-short'
  if (sessionStats.articlesOpened < minArticlesRead) return 'insufficient-articles'
  if (sessionStats.averageReadingTimeMs < minAverageReadingTimeMs) return 'low-reading-time'
  if (sessionStats.consecutiveArticleNavigations < requireConsecutiveNavigations) {
    return 'insufficient-consecutive-navigation'
  }
  return undefined
}

/** A session ends with the app, so its counts begin at 0 whatever was stored. */
async function loadState(): Promise<InterstitialFrequencyState> {
  const stored = readRecord(decodeJson(await safeAsyncStorage.getItem(KEY)))
  const triggers = readRecord(stored.perTrigger)
  const shownAt = (counter: unknown) => ({
    sessionCount: 0,
    lastShownAt: readNumber(readRecord(counter).lastShownAt),
  })
  return {
    ...shownAt(stored),
    hourlyWindowStart: readNumber(stored.hourlyWindowStart, 0),
    hourlyCount: readNumber(stored.hourlyCount, 0),
    dailyDate: readText(stored.dailyDate),
    dailyCount: readNumber(stored.dailyCount, 0),
    perTrigger: {
      nota_to_nota: shownAt(triggers.nota_to_nota),
      nota_to_home: shownAt(triggers.nota_to_home),
      nota_to_section: shownAt(triggers.nota_to_section),
      section_to_nota: shownAt(triggers.section_to_nota),
      custom: shownAt(triggers.custom),
    },
  }
}
