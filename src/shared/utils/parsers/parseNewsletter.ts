import type { Newsletter, NewsletterSubscription } from '@/domain/entities/newsletter'
import { readNumber, readText, recordReader } from '../read'

const text = (value: unknown) => readText(value)
const needed = (value: unknown) => readText(value) || null

export const readNewsletter = recordReader<Newsletter>({
  id: text,
  // Nothing could be asked for one without these.
  uid: needed,
  name: needed,
  description: text,
  url: text,
  frecuency: text,
  type: text,
  users: (value) => readNumber(value, 0),
  // The subscriptions tell.
  isSubscribed: () => false,
})

export const readSubscription = recordReader<NewsletterSubscription>({ idnewsletter: text, type: text })
