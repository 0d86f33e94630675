import { setting } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { sanitizeEntries } from '@/shared/utils/staticPages'

/** The newspaper's help and legal pages. */
export async function fetchStaticPages() {
  const response = await fetch(`${setting('API_URL_BACK')}/paginas-estaticas`, {
    headers: { Accept: 'application/json', Authorization: `Bearer ${setting('CSRF_TOKEN')}` },
  })
  if (!response.ok) {
    log.error('Respuesta no OK:', await response.text())
    throw new Error(`HTTP error! status: ${response.status}`)
  }
  return sanitizeEntries(await response.json())
}
