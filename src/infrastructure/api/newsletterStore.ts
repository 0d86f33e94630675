import { setting } from '@/shared/config/settings'
import { parseNewsletters } from '@/shared/utils/parsers/parseNewsletter'
import { readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'
import { createServiceToken } from './serviceToken'

const CRM = {
  base: 'CRM_BASE_URL',
  headers: () => ({ 'Content-Type': 'application/json' }),
  timeout: 0,
} as const

const crm = createClient(CRM)

const token = createServiceToken('newsletter_token_data', async () => {
  const fail = () => 'Error al autenticar Newsletter'
  const [email, password] = [setting('CRM_EMAIL'), setting('CRM_PASSWORD')]
  const json = { username: email, email, password }
  const reply = await crm.read('/ServicesNewsletter/authenticate', { method: 'POST', json }, fail)
  const { accessToken } = readRecord(reply)
  if (!accessToken) throw new ApiError(fail())
  return readText(accessToken)
})

const crmWithToken = createClient({ ...CRM, token })

/** The newsletters, and who takes them. */
export const newsletterStore = {
  async getNewslettersWithSubscriptions(email: string) {
    const [newsletters, subscriptions] = await Promise.all([
      crmWithToken.read('/ServicesCDP/v1/Newsletters', {}, () => 'Error al obtener newsletters'),
      crm.read(
        `/ServicesNewsletter/v1/email/${encodeURIComponent(email)}`,
        {},
        () => 'Error al obtener suscripciones del usuario',
      ),
    ])
    if (!Array.isArray(newsletters) || !Array.isArray(subscriptions)) throw new ApiError(INVALID_REPLY)
    return parseNewsletters(newsletters, subscriptions)
  },

  /** Subscribes who is not, and unsubscribes who is. */
  async toggleSubscription(uid: string, email: string, isSubscribed: boolean) {
    const json = { uid, email, type: isSubscribed ? 'B' : 'A' }
    const { ok, status } = await crm.send('/ServicesNewsletter/v1/Suscribe/', { method: 'POST', json })
    if (!ok) throw new ApiError(`Error al ${isSubscribed ? 'desuscribirse del' : 'suscribirse al'} newsletter`, status)
  },
}
