import type { UserType } from './usuario'

export type InterstitialTrigger = 'nota_to_nota' | 'nota_to_home' | 'nota_to_section' | 'section_to_nota'

export interface SessionStats {
  sessionStart: number
  articlesOpened: number
  articlesCompleted: number
  totalReadingTimeMs: number
  averageReadingTimeMs: number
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
  navigationMethod: 'navigate'
  userType: UserType
  timestamp: number
  params?: unknown
  articleId?: string
  articleType?: 'nota' | 'opinion'
  sectionName?: string
  sessionStats: SessionStats
  metadata: { url: string; routeConfigScreen?: string; navigationAction: 'navigate' | 'push' }
}

export interface InterstitialResult {
  success: boolean
  reason: string
  error?: unknown
}
