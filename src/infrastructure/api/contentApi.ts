import { createClient } from './client'

/** The newspaper's published content. */
export const contentApi = createClient({ base: 'API_URL_BASE_CACHE', timeout: 10_000 })

/** Every request names the newspaper, since the service has several. */
export const WEBSITE = { website: 'ruredezevuv' }
