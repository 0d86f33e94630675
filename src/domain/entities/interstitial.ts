import type { UserType } from './usuario'

export type InterstitialTrigger = 'nota_to_nota' | 'nota_to_home' | 'nota_to_section' | 'section_to_nota'

/** What the reader has read since the app started. */
export interface SessionStats {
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
  lastShownAt: number | null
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
  sessionStats: SessionStats
  metadata?: Record<string, unknown>
}

export interface InterstitialResult {
  success: boolean
  /** "displayed", or why there was no ad. */
  reason: string
  error?: unknown
}
