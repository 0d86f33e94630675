import { useQuery, useQueryClient } from '@tanstack/react-query'
import type { Newsletter } from '@/domain/entities/newsletter'
import { newsletterStore } from '@/infrastructure/api/newsletterStore'
import { log } from '@/shared/lib/log'
import { useModalManager } from '../overlays/ModalManagerProvider'
import { followReader } from './readerChange'
import { useUserContext } from './UserProvider'

/** What the reader last chose, while a change is on its way: by address and newsletter. */
const choices = new Map<string, boolean>()
const keyOf = (email: string, { uid }: Newsletter) => `${email} ${uid}`

let changes = 0

/** The list as the reader has changed it, also while it was on its way. */
async function fetchList(email: string): Promise<Newsletter[]> {
  const before = changes
  const list = await newsletterStore.getNewslettersWithSubscriptions(email)
  if (changes !== before) return fetchList(email)
  return list.map((newsletter) => ({
    ...newsletter,
    isSubscribed: choices.get(keyOf(email, newsletter)) ?? newsletter.isSubscribed,
  }))
}

/** One change after the other, up to the last choice: two at once could overtake each other. */
async function sendChoice(key: string, { uid, isSubscribed }: Newsletter, email: string) {
  let failure: unknown
  try {
    while (choices.get(key) !== isSubscribed) {
      await newsletterStore.toggleSubscription(uid, email, isSubscribed)
      isSubscribed = !isSubscribed
    }
  } catch (error) {
    failure = error
  }
  choices.delete(key)
  changes++
  return { isSubscribed, failure }
}

/** The newsletters as the reader takes them; nothing is asked for one without an e-mail address. */
export function useNewsletters() {
  const { usuario, isLoggedIn } = useUserContext()
  const { openPromptNow } = useModalManager()
  const client = useQueryClient()
  const email = (isLoggedIn && usuario?.email) || ''
  const queryKey = ['newsletters', email]
  const { data, error, isLoading, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchList(email),
    enabled: email !== '',
    meta: { ofReader: true },
  })

  const toggle = async (newsletter: Newsletter) => {
    const { uid, name } = newsletter
    const mark = (isSubscribed: boolean) =>
      client.setQueryData<Newsletter[]>(queryKey, (list) =>
        list?.map((other) => (other.uid === uid ? { ...other, isSubscribed } : other)),
      )
    const key = keyOf(email, newsletter)
    const isOnItsWay = choices.has(key)
    const choice = !(choices.get(key) ?? newsletter.isSubscribed)
    choices.set(key, choice)
    // A list on its way does not know the change yet.
    await client.cancelQueries({ queryKey })
    // The button shows the change at once, and takes it back if it fails.
    mark(choice)
    if (isOnItsWay) return

    const isSameReader = followReader()
    const { isSubscribed, failure } = await sendChoice(key, newsletter, email)
    mark(isSubscribed)
    if (!isSameReader()) return
    if (failure) {
      log.error('Error toggling subscription:', failure)
      openPromptNow({ type: 'newsletters.toggleError' })
      // The change may have arrived, and only its answer been lost.
      void client.invalidateQueries({ queryKey })
      return
    }
    const message = `${isSubscribed ? 'Te has suscrito a' : 'Te has desuscrito de'} "${name}"`
    openPromptNow({ type: 'newsletters.toggleSuccess', overrides: { message } })
  }

  return { newsletters: data, error, isLoading, refetch, toggle }
}
