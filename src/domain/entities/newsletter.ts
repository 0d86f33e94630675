/** With the names that the CRM gives its fields. */
export interface Newsletter {
  /** What subscriptions refer to. */
  id: string
  /** What a change of subscription names. */
  uid: string
  name: string
  description: string
  /** Its picture. */
  url: string
  /** A code such as "DIA". */
  frecuency: string
  /** "1" for one that needs a session. */
  type: string
  users: number
  isSubscribed: boolean
}

export interface NewsletterSubscription {
  /** The newsletter's `id`. */
  idnewsletter: string
  /** "S" for one that the reader takes. */
  type: string
}
