import { setting } from './settings'

const API_KEY = setting('ACAST_API_KEY')

/** The podcasts' host: the address of its shows, below which each has its episodes, and what every request carries. */
export const PODCAST_CONFIG = {
  API_URL: setting('API_BASE_PODCAST'),
  API_KEY,
  HEADERS: { 'Content-Type': 'application/json', 'x-api-key': API_KEY },
}
