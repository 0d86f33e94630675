import type {
  InterstitialContext,
  InterstitialResult,
  InterstitialTrigger,
  SessionStats,
} from '@/domain/entities/interstitial'

/** Decides whether a full-screen ad precedes a move. It has none to show yet, and always settles. */
export class InterstitialManager {
  private static instance?: InterstitialManager

  static getInstance() {
    return (this.instance ??= new InterstitialManager())
  }

  private readonly sessionStart = Date.now()

  getSessionStats(): SessionStats {
    return {
      sessionStart: this.sessionStart,
      articlesOpened: 0,
      articlesCompleted: 0,
      totalReadingTimeMs: 0,
      averageReadingTimeMs: 0,
      consecutiveArticleNavigations: 0,
      lastArticleId: null,
      lastTrigger: null,
      lastShownAt: null,
      recentArticleIds: [],
    }
  }

  async showInterstitial(
    trigger: InterstitialTrigger | null,
    _context: InterstitialContext,
  ): Promise<InterstitialResult> {
    return { success: false, reason: trigger ? 'unavailable' : 'no-trigger' }
  }

  /** An article came on screen: counted towards the pacing. */
  registerArticleOpen(_articleId: string) {}

  /** The reader left an article. */
  registerArticleClose(_articleId: string) {}
}
