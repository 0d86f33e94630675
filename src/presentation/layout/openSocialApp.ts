import { openUrl } from '@/platform/openUrl'
import { SOCIAL_ACCOUNTS, type SocialNetwork } from '@/shared/config/socialAccounts'

export type { SocialNetwork }

/** Opens the newspaper's account in the network's own app, or on its website where there is no such app. */
export async function openSocialApp(network: SocialNetwork) {
  const { app, web } = SOCIAL_ACCOUNTS[network]
  try {
    await openUrl.open((await openUrl.canOpen(app)) ? app : web)
  } catch (error) {
    console.error(`Error abriendo ${network}:`, error)
    await openUrl
      .open(web)
      .catch((webError: unknown) => console.error(`Error abriendo web URL para ${network}:`, webError))
  }
}
