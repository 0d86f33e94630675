import { useQuery, useQueryClient } from '@tanstack/react-query'
import type { Newsletter } from '@/domain/entities/newsletter'
import { newsletterStore } from '@/infrastructure/api/newsletterStore'
import { log } from '@/shared/lib/log'
import { useModalManager } from '../overlays/ModalManagerProvider'
import { useUserContext } from './UserProvider'

/** The newsletters as the reader takes them; nothing is asked for one without an e-mail address. */
export function useNewsletters() {
  const { usuario, isLoggedIn } = useUserContext()
  const { openPromptNow } = useModalManager()
  const client = useQueryClient()
  const email = (isLoggedIn && usuario?.email) || ''
  const queryKey = ['newsletters', email]
  const { data, error, isLoading, refetch } = useQuery({
    queryKey,
    queryFn: () => newsletterStore.getNewslettersWithSubscriptions(email),
    enabled: email !== '',
    meta: { ofReader: true },
  })

  const toggle = async ({ uid, name, isSubscribed }: Newsletter) => {
    const mark = (isMarked: boolean) =>
      client.setQueryData<Newsletter[]>(queryKey, (list) =>
        list?.map((other) => (other.uid === uid ? { ...other, isSubscribed: isMarked } : other)),
      )
    // A list on its way does not know the change yet.
    await client.cancelQueries({ queryKey })
    // The button shows the change at once, and takes it back if it fails.
    mark(!isSubscribed)
    const message = `${isSubscribed ? 'Te has desuscrito de' : 'Te has suscrito a'} "${name}"`
    try {
      await newsletterStore.toggleSubscription(uid, email, isSubscribed)
      openPromptNow({ type: 'newsletters.toggleSuccess', overrides: { message } })
    } catch (failure) {
      log.error('Error toggling subscription:', failure)
      mark(isSubscribed)
      openPromptNow({ type: 'newsletters.toggleError' })
    }
  }

  return { newsletters: data, error, isLoading, refetch, toggle }
}
