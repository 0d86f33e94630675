import type { MenuItem } from '@/domain/entities/menu'
import { setting } from '@/shared/config/settings'
import { fetchWithTimeout } from '@/shared/utils/fetchWithTimeout'
import { parseNavBar, type NavBarReply } from '@/shared/utils/parsers/parseNavBar'

/** The sections of the strip under the header. */
export async function fetchNavBar(): Promise<MenuItem[]> {
  const response = await fetchWithTimeout(`${setting('API_URL_BACK')}/menu/lista`, {
    timeout: 10_000,
    headers: { Accept: 'application/json', Authorization: `Bearer ${setting('CSRF_TOKEN')}` },
  })
  if (!response.ok || !response.headers.get('content-type')?.includes('application/json')) {
    throw new Error(`HTTP error ${response.status}: ${(await response.text()).slice(0, 100)}`)
  }
  const reply = (await response.json()) as NavBarReply | string
  if (typeof reply === 'string' && reply.trim().startsWith('<')) {
    throw new Error('Server returned HTML instead of JSON')
  }
  const items = parseNavBar(reply as NavBarReply)
  // The newspaper always has sections: no answer without them may take the place of a menu that the app has.
  if (!items.length) throw new Error('The menu list holds no sections')
  return items
}
