export interface AnalyticsConsent {
  analytics_storage: boolean
  ad_storage: boolean
  ad_user_data: boolean
  ad_personalization: boolean
}

export interface AnalyticsClient {
  setCollectionEnabled(isEnabled: boolean): Promise<void>
  setConsent(consent: AnalyticsConsent): Promise<void>
  /** null forgets the reader. */
  setUserId(id: string | null): Promise<void>
  setUserProperty(name: string, value: string): Promise<void>
  logEvent(name: string, params?: Record<string, unknown>): Promise<void>
}
