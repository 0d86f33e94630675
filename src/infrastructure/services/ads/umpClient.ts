import { adConsent } from '@/platform/adConsent'
import type { AdConsentChoices, AdConsentInfo, DebugGeography } from '@/platform/adConsent/types'
import { settleWithin } from '@/shared/utils/settleWithin'

interface UmpOptions {
  /** Where the platform is to believe the reader, on a test device. */
  debugGeography?: DebugGeography
  /** Asks for the form also where the platform says that it has none. */
  forceForm?: boolean
}

export interface UmpAnswer {
  info: AdConsentInfo
  status: AdConsentInfo['status']
  /** null where the reader was not asked, or the answer cannot be read. */
  userChoices: AdConsentChoices | null
  formPresented: boolean
}

const ANSWER_MS = 10_000
const SETTLING_MS = 100

const isOpen = (status: AdConsentInfo['status']) => status === 'REQUIRED' || status === 'UNKNOWN'

/** What the ads network's consent platform knows of the reader; it may ask them first, with a form of its own. */
export async function syncConsentWithUmp({ debugGeography, forceForm }: UmpOptions = {}): Promise<UmpAnswer> {
  // Everything that shows ads waits for this, and a platform out of reach may never answer.
  const update = await settleWithin(adConsent.requestInfoUpdate(debugGeography), ANSWER_MS)
  if (isOpen(update.status)) await new Promise((resolve) => setTimeout(resolve, SETTLING_MS))
  const formPresented = (forceForm || update.isConsentFormAvailable) && (await presentForm())

  const info = await settleWithin(adConsent.getInfo(), ANSWER_MS)
  const userChoices = isOpen(info.status) ? null : await adConsent.getUserChoices().catch(() => null)
  return { info, status: info.status, userChoices, formPresented }
}

/** A form that fails leaves the answer as it is. */
const presentForm = () =>
  adConsent.loadAndShowFormIfRequired().then(
    ({ status }) => status !== 'UNKNOWN',
    () => false,
  )

/** Whether the platform had a form to show. */
export async function showPrivacyOptionsForm() {
  try {
    await adConsent.showPrivacyOptionsForm()
    return true
  } catch {
    return false
  }
}
