import { adConsent } from '@/platform/adConsent'
import type { AdConsentChoices, AdConsentInfo } from '@/platform/adConsent/types'
import { settleWithin } from '@/shared/utils/settleWithin'

export interface UmpAnswer {
  status: AdConsentInfo['status']
  /** null where the reader was not asked, or the answer cannot be read. */
  userChoices: AdConsentChoices | null
}

const ANSWER_MS = 10_000
const SETTLING_MS = 100

const isOpen = (status: AdConsentInfo['status']) => status === 'REQUIRED' || status === 'UNKNOWN'

/** What the ads network's consent platform knows of the reader; it may ask them first, with a form of its own. */
export async function syncConsentWithUmp(): Promise<UmpAnswer> {
  // Everything that shows ads waits for this, and a platform out of reach may never answer.
  const update = await settleWithin(adConsent.requestInfoUpdate(), ANSWER_MS)
  if (isOpen(update.status)) await new Promise((resolve) => setTimeout(resolve, SETTLING_MS))
  // A form that fails leaves the answer as it is.
  if (update.isConsentFormAvailable) await adConsent.loadAndShowFormIfRequired().catch(() => {})

  const { status } = await settleWithin(adConsent.getInfo(), ANSWER_MS)
  const userChoices = isOpen(status) ? null : await adConsent.getUserChoices().catch(() => null)
  return { status, userChoices }
}

/** Whether the platform had a form to show. */
export async function showPrivacyOptionsForm() {
  try {
    await adConsent.showPrivacyOptionsForm()
    return true
  } catch {
    return false
  }
}
