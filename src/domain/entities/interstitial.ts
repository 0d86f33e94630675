import type { UserType } from './usuario'

/** The kind of move that a full-screen ad precedes; "custom" where a screen has rules of its own. */
export type InterstitialTrigger = 'nota_to_nota' | 'nota_to_home' | 'nota_to_section' | 'section_to_nota' | 'custom'

/** What the reader has read since the app started. */
export interface InterstitialSessionStats {
  sessionStart: number
  articlesOpened: number
  articlesCompleted: number
  totalReadingTimeMs: number
  /** Of the articles that were closed. */
  averageReadingTimeMs: number
  /** Moves from one article to the next without anything between. */
  consecutiveArticleNavigations: number
  lastArticleId: string | null
  lastTrigger: InterstitialTrigger | null
  lastShownAt?: number
  recentArticleIds: string[]
}

/** The move that a full-screen ad may precede. */
export interface InterstitialContext {
  fromScreen: string
  toScreen: string
  navigationMethod: 'navigate' | 'goBack'
  userType: UserType
  timestamp: number
  params?: unknown
  articleId?: string
  articleType?: 'nota' | 'opinion'
  sectionName?: string
  sessionStats: InterstitialSessionStats
  metadata?: Record<string, unknown>
}

export interface InterstitialResult {
  success: boolean
  /** "displayed", or why there was no ad. */
  reason: string
  /** What the failure said. */
  error?: string
}

/** When a kind of move may have its ad. What is not given does not count. */
export interface InterstitialTriggerConfig {
  key: InterstitialTrigger
  cooldownMs: number
  maxPerSession: number
  minArticlesRead?: number
  minAverageReadingTimeMs?: number
  sessionStartDelayMs?: number
  requireConsecutiveNavigations?: number
}

interface InterstitialCounter {
  sessionCount: number
  lastShownAt?: number
}

/** The ads that were shown. */
export interface InterstitialFrequencyState extends InterstitialCounter {
  /** The hour begins with its first ad. */
  hourlyWindowStart: number
  hourlyCount: number
  /** In UTC. */
  dailyDate: string
  dailyCount: number
  perTrigger: Record<InterstitialTrigger, InterstitialCounter>
}

export interface FrequencyDecision {
  allowed: boolean
  /** Why not. */
  reason?: string
  trigger?: InterstitialTrigger
}
