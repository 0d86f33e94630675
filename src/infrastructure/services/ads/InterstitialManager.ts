import type {
  InterstitialContext,
  InterstitialResult,
  InterstitialTrigger,
  SessionStats,
} from '@/domain/entities/interstitial'
import { hasInterstitials } from '@/platform/ads/availability'
import { log } from '@/shared/lib/log'
import { loadInterstitials } from './loadInterstitials'

const REMEMBERED_ARTICLES = 5
/** Where ads fail, each further try would cost the reader another wait. */
const AFTER_FAILURE_MS = 50_000

const isArticleScreen = (name: string) => /nota|opinion|columnista/i.test(name)

const refused = (reason: string, error?: unknown): InterstitialResult => ({ success: false, reason, error })

/**
 * Decides whether a full-screen ad precedes a move, from what was read since the app started. All that it takes to show
 * one is loaded only then.
 */
export class InterstitialManager {
  private static instance?: InterstitialManager

  static getInstance() {
    return (this.instance ??= new InterstitialManager())
  }

  private readonly sessionStart = Date.now()
  private readonly articlesOpened = new Set<string>()
  private readonly activeArticles = new Map<string, number>()
  private recentArticleIds: string[] = []
  private articlesCompleted = 0
  private totalReadingTimeMs = 0
  private consecutiveArticleNavigations = 0
  private lastTrigger: InterstitialTrigger | null = null
  private lastShownAt: number | null = null
  private lastFailedAt = -Infinity
  private isBusy = false

  getSessionStats(): SessionStats {
    const { articlesCompleted, totalReadingTimeMs } = this
    return {
      sessionStart: this.sessionStart,
      articlesOpened: this.articlesOpened.size,
      articlesCompleted,
      totalReadingTimeMs,
      averageReadingTimeMs: articlesCompleted ? totalReadingTimeMs / articlesCompleted : 0,
      consecutiveArticleNavigations: this.consecutiveArticleNavigations,
      lastArticleId: this.recentArticleIds.at(-1) ?? null,
      lastTrigger: this.lastTrigger,
      lastShownAt: this.lastShownAt,
      recentArticleIds: [...this.recentArticleIds],
    }
  }

  /** Never rejects, and settles in a few seconds: the caller moves the reader then, ad or not. */
  async showInterstitial(
    trigger: InterstitialTrigger | null,
    context: InterstitialContext,
  ): Promise<InterstitialResult> {
    if (!trigger) return refused('no-trigger')
    if (this.isBusy) return refused('operation-in-progress')
    if (!hasInterstitials()) return refused('unavailable')
    this.isBusy = true
    try {
      return await this.attempt(trigger, context)
    } catch (error) {
      log.warn('[InterstitialManager] Failed to load and show', error)
      this.lastFailedAt = Date.now()
      return refused('display-failed', error)
    } finally {
      this.isBusy = false
    }
  }

  private async attempt(trigger: InterstitialTrigger, context: InterstitialContext): Promise<InterstitialResult> {
    this.countMove(context)
    if (Date.now() - this.lastFailedAt < AFTER_FAILURE_MS) return refused('failed-recently')
    const { frequencyManager, showInterstitialAd } = await loadInterstitials()
    const refusal = await frequencyManager.refusal(trigger, context.userType, this.getSessionStats())
    if (refusal) return refused(refusal)

    await showInterstitialAd(context.userType)
    this.lastTrigger = trigger
    this.lastShownAt = Date.now()
    this.consecutiveArticleNavigations = 0
    await frequencyManager.registerImpression(trigger)
    return { success: true, reason: 'displayed' }
  }

  private countMove({ fromScreen, toScreen }: InterstitialContext) {
    const isToArticle = isArticleScreen(toScreen)
    const before = isArticleScreen(fromScreen) ? this.consecutiveArticleNavigations : 0
    this.consecutiveArticleNavigations = isToArticle ? before + 1 : 0
  }

  /** An article came on screen. */
  registerArticleOpen(articleId: string) {
    if (!articleId) return
    this.activeArticles.set(articleId, Date.now())
    this.articlesOpened.add(articleId)
    this.recentArticleIds = [...this.recentArticleIds, articleId].slice(-REMEMBERED_ARTICLES)
  }

  /** The reader left an article. */
  registerArticleClose(articleId: string) {
    const openedAt = this.activeArticles.get(articleId)
    if (openedAt === undefined) return
    this.activeArticles.delete(articleId)
    this.totalReadingTimeMs += Math.max(0, Date.now() - openedAt)
    this.articlesCompleted++
  }
}
