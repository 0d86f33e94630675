import type {
  InterstitialContext,
  InterstitialResult,
  InterstitialSessionStats,
  InterstitialTrigger,
} from '@/domain/entities/interstitial'
import { platformAdapter } from '@/platform/ads/availability'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { loadInterstitials } from './loadInterstitials'
import { useInterstitialDisplayStore } from './useInterstitialDisplayStore'

const REMEMBERED_ARTICLES = 5
/** Where ads fail, each further try would cost the reader another wait. */
const AFTER_FAILURE_MS = 50_000

interface Article {
  articleId: string
  articleType: 'nota' | 'opinion'
  sectionName?: string
}

const isArticleScreen = (name: string) => /nota|opinion|columnista/i.test(name)

const refused = (reason: string, error?: string): InterstitialResult => ({ success: false, reason, error })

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
  private readonly activeArticles = new Map<string, Article & { openedAt: number }>()
  private recentArticleIds: string[] = []
  private articlesCompleted = 0
  private totalReadingTimeMs = 0
  private consecutiveArticleNavigations = 0
  private lastTrigger: InterstitialTrigger | null = null
  private lastShownAt?: number
  private lastFailedAt = -Infinity
  private operationLock = false

  getSessionStats(): InterstitialSessionStats {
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
    if (this.operationLock) return refused('operation-in-progress')
    const { canProceed, reason } = platformAdapter.preCheck()
    if (!canProceed) return refused(reason)
    this.operationLock = true
    try {
      return await this.loadAndShow(trigger, context)
    } catch (error) {
      log.warn('[InterstitialManager] Failed to load and show', error)
      this.lastFailedAt = Date.now()
      return refused('display-failed', errorText(error))
    } finally {
      this.operationLock = false
    }
  }

  private async loadAndShow(trigger: InterstitialTrigger, context: InterstitialContext): Promise<InterstitialResult> {
    this.registerNavigationAttempt(context)
    if (Date.now() - this.lastFailedAt < AFTER_FAILURE_MS) return refused('failed-recently')
    const { AdFrequencyManager, getTriggerConfig } = await loadInterstitials()
    const frequencyManager = AdFrequencyManager.getInstance()
    const now = { ...context, sessionStats: this.getSessionStats(), timestamp: Date.now() }
    const { allowed, reason = 'frequency-blocked' } = await frequencyManager.canShowAd(
      trigger,
      now,
      getTriggerConfig(trigger),
    )
    if (!allowed) return refused(reason)

    await useInterstitialDisplayStore.getState().show()
    this.updateSessionData(trigger)
    await frequencyManager.registerImpression(trigger)
    return { success: true, reason: 'displayed' }
  }

  private updateSessionData(trigger: InterstitialTrigger) {
    this.lastTrigger = trigger
    this.lastShownAt = Date.now()
    this.consecutiveArticleNavigations = 0
  }

  private registerNavigationAttempt({ fromScreen, toScreen }: InterstitialContext) {
    const isToArticle = isArticleScreen(toScreen)
    const before = isArticleScreen(fromScreen) ? this.consecutiveArticleNavigations : 0
    this.consecutiveArticleNavigations = isToArticle ? before + 1 : 0
  }

  /** An article came on screen. */
  registerArticleOpen(article: Article) {
    const { articleId } = article
    if (!articleId) return
    this.activeArticles.set(articleId, { ...article, openedAt: Date.now() })
    this.articlesOpened.add(articleId)
    this.recentArticleIds = [...this.recentArticleIds, articleId].slice(-REMEMBERED_ARTICLES)
  }

  /** The reader left an article. */
  registerArticleClose({ articleId }: Pick<Article, 'articleId'>) {
    const article = this.activeArticles.get(articleId)
    if (!article) return
    this.activeArticles.delete(articleId)
    this.totalReadingTimeMs += Math.max(0, Date.now() - article.openedAt)
    this.articlesCompleted++
  }
}
