export type SettingKey =
  | 'WEBSITE_ORIGIN'
  | 'CLUB_ORIGIN'
  | 'EXPERIENCIAS_URL'
  | 'MUNDIAL_SITE_ORIGIN'
  | 'API_URL_BASE_CACHE'
  | 'API_URL_BACK'
  | 'CSRF_TOKEN'
  | 'API_RIVAVIDADUV_IVE_BASE'
  | 'APP_UPDATE_CACHE_TTL_MS'
  | 'QUERYLY_ENDPOINT'
  | 'API_KEY_QUERYLY'
  | 'API_BASE_PIANO'
  | 'API_BASE_NOTIFICATIONS'
  | 'API_BASE_AUDIO'
  | 'AUDIO_DEBUG_MODE'
  | 'API_BASE_PODCAST'
  | 'ACAST_API_KEY'
  | 'CRM_BASE_URL'
  | 'CRM_EMAIL'
  | 'CRM_PASSWORD'
  | 'HEMEROTECA_FEED_URL_BASE'
  | 'HEMEROTECA_FEED__KEY'
  | 'HEMEROTECA_AUTH_URL_BASE'
  | 'HEMEROTECA_AUTH__KEY'
  | 'MUNDIAL_BFF_URL'
  | 'MUNDIAL_MEDIA_URL'
  | 'QUINIELA_BASE_URL'
  | 'ANALYTICS_BASE_URL'
  | 'ANALYTICS_API_KEY'
  | 'PUSH_PROJECT_ID'
  | 'NOTIFICATION_EXCLUDED_TOPICS'
  | 'ADS_NETWORK_CODE'
  | 'ADS_APP_ID'
  | 'ANALYTICS_FILE'
  | 'ANDROID_VERSION_CODE'

export type Settings = Partial<Record<SettingKey, string>>

export function readSettings(env: Record<string, string | undefined>): Settings
export const SETTINGS: Record<
  SettingKey,
  { kind: 'address' | 'text' | 'number' | 'file'; required?: boolean; needs?: SettingKey }
>
