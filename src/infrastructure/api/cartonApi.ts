import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { parseSection } from '@/shared/utils/parsers/parseSection'

/** The newspaper's cartoons, newest first. */
export async function fetchCartones() {
  const address = `${setting('API_URL_BASE_CACHE')}/search/published?website=ruredezevuv&section=/carton`
  const response = await fetchWithTimeout(address, { headers: { 'Content-Type': 'application/json' }, timeout: 8000 })
  if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`)
  return parseSection(await response.json()).notas
}
