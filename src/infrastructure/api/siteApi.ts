import { setting } from '@/shared/config/settings'
import { createClient } from './client'

/** The website's back end: its menu, and its help and legal pages. */
export const siteApi = createClient({
  base: 'API_URL_BACK',
  timeout: 10_000,
  headers: () => ({ Accept: 'application/json', Authorization: `Bearer ${setting('CSRF_TOKEN')}` }),
})
