import type { Newsletter } from '@/domain/entities/newsletter'
import { setting } from '@/shared/config/settings'
import { readNewsletter, readSubscription } from '@/shared/utils/parsers/parseNewsletter'
import { entryOf, readList, readRecord, readText } from '@/shared/utils/read'
import { ApiError, createClient, INVALID_REPLY } from './client'
import { createServiceToken } from './serviceToken'

const CRM = {
  base: 'CRM_BASE_URL',
  headers: () => ({ 'Content-Type': 'application/json' }),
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

const FREQUENCIES: Record<string, string> = {
  DIA: 'Diario',
  SEMANAL: 'Semanal',
  MENSUAL: 'Mensual',
  ESPECIAL: 'Especial',
}

/** The newsletters, and who takes them. */
export class NewsletterStore {
  get token() {
    return token.held?.token ?? null
  }

  /** When the token was obtained, on Mexico City's wall clock. */
  get tokenTimestamp() {
    return token.held?.timestamp ?? null
  }

  getToken() {
    return token.get()
  }

  async getNewsletters() {
    const list = await crmWithToken.read('/ServicesCDP/v1/Newsletters', {}, () => 'Error al obtener newsletters')
    const newsletters = readAll(list, readNewsletter)
    // There are always some, and an empty answer must not take them away.
    if (!newsletters.length) throw new ApiError(INVALID_REPLY)
    return newsletters
  }

  async getUserSubscriptions(email: string) {
    const path = `/ServicesNewsletter/v1/email/${encodeURIComponent(email)}`
    return readAll(await crm.read(path, {}, () => 'Error al obtener suscripciones del usuario'), readSubscription)
  }

  async getNewslettersWithSubscriptions(email: string): Promise<Newsletter[]> {
    const [newsletters, subscriptions] = await Promise.all([this.getNewsletters(), this.getUserSubscriptions(email)])
    // Of two records for one newsletter the later one holds.
    const types = new Map(subscriptions.map(({ idnewsletter, type }) => [idnewsletter, type]))
    return newsletters.map((newsletter) => ({ ...newsletter, isSubscribed: types.get(newsletter.id) === 'S' }))
  }

  subscribeToNewsletter(uid: string, email: string) {
    return changeSubscription({ uid, email, type: 'A' }, 'Error al suscribirse al newsletter')
  }

  unsubscribeFromNewsletter(uid: string, email: string) {
    return changeSubscription({ uid, email, type: 'B' }, 'Error al desuscribirse del newsletter')
  }

  /** Subscribes who is not, and unsubscribes who is. */
  toggleSubscription(uid: string, email: string, isSubscribed: boolean) {
    return isSubscribed ? this.unsubscribeFromNewsletter(uid, email) : this.subscribeToNewsletter(uid, email)
  }

  /** A code that is not known here stands for itself. */
  getReadableFrequency(code: string) {
    return entryOf(FREQUENCIES, code) ?? code
  }
}

export const newsletterStore = new NewsletterStore()

/** A list that is none is a failure: it must not look as if there were no newsletters. */
function readAll<T>(reply: unknown, read: (entry: unknown) => T | null) {
  if (!Array.isArray(reply)) throw new ApiError(INVALID_REPLY)
  return readList(reply, read)
}

async function changeSubscription(json: { uid: string; email: string; type: 'A' | 'B' }, failure: string) {
  const { ok, status } = await crm.send('/ServicesNewsletter/v1/Suscribe/', { method: 'POST', json })
  if (!ok) throw new ApiError(failure, status)
}
