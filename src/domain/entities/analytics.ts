export interface AnalyticsSession {
  sessionId: string
  deviceId: string
  platform: string
  appVersion: string
  sessionStart: number
  sessionEnd?: number
  sessionDuration?: number
}

export interface ArticleView {
  articleId: string
  articleType: string
  sectionId: string
  sectionName: string
  entryPoint: string
}

export interface ScreenNavigation {
  timestamp: number
  fromScreen: string
  toScreen: string
  navigationMethod: string
  screenTimeBeforeNavigation: number
  tapCoordinates?: { x: number; y: number }
  fromSection?: string
  toSection?: string
  fromArticleId?: string
  toArticleId?: string
}

export interface SectionEngagement {
  sectionId: string
  sectionName: string
  entryTime?: number
  exitTime?: number
  totalTimeSpent?: number
  articlesViewed?: number
  articlesRead?: number
  scrollEvents?: number
  refreshEvents?: number
  searchEvents?: number
  bounceRate?: boolean
  engagementScore?: number
}

/** One record that waits to be sent. Its kind is told by its time: `viewStartTime`, `timestamp` or `entryTime`. */
export type AnalyticsEvent = { sessionId: string } & Partial<ArticleView & ScreenNavigation & SectionEngagement> &
  Record<string, unknown>
