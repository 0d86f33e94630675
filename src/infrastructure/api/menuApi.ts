import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { isListedEntry, MENU_HIERARCHIES, type RawMenuEntry } from '@/shared/utils/parsers/parseMenu'

/** The entries of all the sidebar's menus, or none of them: a single menu that fails fails the whole. */
export async function fetchMenuEntries() {
  const menus = await Promise.all(Object.values(MENU_HIERARCHIES).map(fetchHierarchy))
  return menus.flat().filter(isListedEntry)
}

async function fetchHierarchy(hierarchy: string): Promise<RawMenuEntry[]> {
  const address = `${setting('API_URL_BASE_CACHE')}/navigation?website=ruredezevuv&hierarchy=${hierarchy}`
  const response = await fetchWithTimeout(address, { headers: { 'Content-Type': 'application/json' } })
  if (!response.ok) throw new Error(`Error fetching ${hierarchy}: ${response.status} ${response.statusText}`)
  const entries: unknown = await response.json()
  return Array.isArray(entries) ? entries : []
}
