import type { AppConfig } from '@/platform/appConfig/types'

/** The settings that tests see in place of a build's. */
export const appConfig: AppConfig = {
  version: '3.2.1',
  settings: {
    WEBSITE_ORIGIN: 'https://www.trevandal.test',
    CLUB_ORIGIN: 'https://club.trevandal.test',
    EXPERIENCIAS_URL: 'https://experiencias.trevandal.test',
    API_URL_BASE_CACHE: 'https://cache.trevandal.test',
    API_URL_BACK: 'https://back.trevandal.test',
    CSRF_TOKEN: 'token-de-prueba',
    API_RIVAVIDADUV_IVE_BASE: 'https://app.trevandal.test',
    QUERYLY_ENDPOINT: 'https://buscador.trevandal.test',
    API_KEY_QUERYLY: 'clave-de-prueba',
  },
}
