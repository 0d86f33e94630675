import type { AppConfig } from '@/platform/appConfig/types'

/** The settings that tests see in place of a build's. */
export const appConfig: AppConfig = {
  version: '3.2.1',
  settings: {
    WEBSITE_ORIGIN: 'https://www.trevandal.test',
    CLUB_ORIGIN: 'https://club.trevandal.test',
    EXPERIENCIAS_URL: 'https://experiencias.trevandal.test',
    MUNDIAL_SITE_ORIGIN: 'https://mundial.trevandal.test',
    API_URL_BASE_CACHE: 'https://cache.trevandal.test',
    API_URL_BACK: 'https://back.trevandal.test',
    CSRF_TOKEN: 'token-de-prueba',
    API_RIVAVIDADUV_IVE_BASE: 'https://app.trevandal.test',
    QUERYLY_ENDPOINT: 'https://buscador.trevandal.test',
    API_KEY_QUERYLY: 'clave-de-prueba',
    API_BASE_PIANO: 'https://cuenta.trevandal.test',
    API_BASE_NOTIFICATIONS: 'https://avisos.trevandal.test',
    API_BASE_AUDIO: 'https://audio.trevandal.test',
    API_BASE_PODCAST: 'https://podcast.trevandal.test/shows',
    ACAST_API_KEY: 'clave-de-podcast',
    CRM_BASE_URL: 'https://crm.trevandal.test',
    CRM_EMAIL: 'servicio@trevandal.test',
    CRM_PASSWORD: 'secreto-de-prueba',
    HEMEROTECA_FEED_URL_BASE: 'https://archivo.trevandal.test/feed',
    HEMEROTECA_FEED__KEY: 'clave-de-archivo',
    HEMEROTECA_AUTH_URL_BASE: 'https://firma.trevandal.test',
    HEMEROTECA_AUTH__KEY: 'clave-de-firma',
    MUNDIAL_BFF_URL: 'https://mundial.trevandal.test',
    MUNDIAL_MEDIA_URL: 'https://medios.trevandal.test',
    QUINIELA_BASE_URL: 'https://quiniela.trevandal.test',
    PUSH_PROJECT_ID: 'proyecto-de-prueba',
  },
}
