export interface Newsletter {
  /** What subscriptions refer to. */
  id: string
  /** What a change of subscription names. */
  uid: string
  name: string
  description: string
  /** Its picture. */
  url: string
  /** How often it comes, for the reader. */
  frequency: string
  isSubscribed: boolean
}
