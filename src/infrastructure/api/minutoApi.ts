import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { parseCollection } from '@/shared/utils/parsers/parseCollection'

/** The running feed of the latest notes, in no certain order. */
export async function fetchMinuto() {
  const address = `${setting('API_URL_BASE_CACHE')}/search/published/minuto-x-minuto?website=ruredezevuv`
  const response = await fetchWithTimeout(address, { timeout: 10_000 })
  if (!response.ok) throw new Error(`HTTP ${response.status}`)
  return parseCollection(await response.json()).notas
}
