import { analyticsClient } from '@/platform/analyticsClient'
import { sanitizeGA4Params, type GA4EventParams } from './ga4Params'

/**
 * Turns each analytics operation into one call of the client. Until the reader has accepted cookies nothing but that
 * decision itself goes out: an event of that time is lost, not kept for later.
 */
export class GA4ServiceClass {
  private static instance?: GA4ServiceClass

  static getInstance() {
    return (this.instance ??= new GA4ServiceClass())
  }

  private enabled = false

  async enable() {
    await analyticsClient.setCollectionEnabled(true)
    this.enabled = true
  }

  async disable() {
    await analyticsClient.setCollectionEnabled(false)
    this.enabled = false
  }

  setConsent = (granted: boolean) =>
    analyticsClient.setConsent({
      analytics_storage: granted,
      ad_storage: granted,
      ad_user_data: granted,
      ad_personalization: granted,
    })

  /** null forgets the reader. */
  async setUserId(id: string | null) {
    if (this.enabled) await analyticsClient.setUserId(id)
  }

  async setUserProperty(name: string, value: string) {
    if (this.enabled) await analyticsClient.setUserProperty(name, value)
  }

  logScreenView = ({ screen_name, screen_class, section }: ScreenView) =>
    this.log('screen_view', { screen_name, screen_class, ...(section !== undefined && { section }) })

  logLogin = ({ method }: { method: string }) => this.log('login', { method })

  logSignUp = ({ method }: { method: string }) => this.log('sign_up', { method })

  logLogout = () => this.log('logout', {})

  logShare = ({ content_type, item_id, method }: { content_type: string; item_id: string; method: string }) =>
    this.log('share', { content_type, item_id, method })

  logSelectContent = ({ content_type, content_id, section }: SelectedContent) =>
    this.log('select_content', {
      content_type,
      content_id,
      item_id: content_id,
      ...(section !== undefined && { section }),
    })

  logNotificationOpen = ({ notification_id, article_id }: { notification_id: string; article_id?: string }) =>
    this.log('push_notification_open', { notification_id, ...(article_id !== undefined && { article_id }) })

  logAdTelemetry = (eventName: string, params: GA4EventParams) => this.log(eventName, params)

  logArticleRead = (params: GA4EventParams) => this.log('article_read', sanitizeGA4Params(params))

  logSearch = (params: GA4EventParams) => this.log('search', sanitizeGA4Params(params))

  logAudioPlay = (params: GA4EventParams) => this.log('audio_play', sanitizeGA4Params(params))

  logPodcastEpisodePlay = (params: GA4EventParams) => this.log('podcast_episode_play', sanitizeGA4Params(params))

  logVideoPlay = (params: GA4EventParams) => this.log('video_play', sanitizeGA4Params(params))

  logHemerotecaEditionResult = (params: GA4EventParams) =>
    this.log('hemeroteca_edition_result', sanitizeGA4Params(params))

  logHemerotecaReaderEngagement = (params: GA4EventParams) =>
    this.log('hemeroteca_reader_engagement', sanitizeGA4Params(params))

  private async log(name: string, params: GA4EventParams) {
    if (this.enabled) await analyticsClient.logEvent(name, params)
  }
}

export interface ScreenView {
  screen_name: string
  screen_class: string
  section?: string
}

interface SelectedContent {
  content_type: string
  content_id: string
  section?: string
}

export const ga4Service = GA4ServiceClass.getInstance()
