import { simulatedSetting } from '../ads/simulatedSetting'
import { dialog } from '../dialog'
import { noConsentForm } from './noConsentForm'
import type { AdConsent, AdConsentInfo } from './types'

/**
 * A browser has no consent platform. This key of the local storage plays one: "ask" shows a form and gives way to its
 * answer, "accepted" or "rejected"; for "exempt" the law asks nothing; "fail" and "hang" do as they say.
 */
const SIMULATED = 'simulated-consent'
const simulated = () => simulatedSetting(SIMULATED) ?? ''

const STATUS: Record<string, AdConsentInfo['status']> = {
  ask: 'REQUIRED',
  accepted: 'OBTAINED',
  rejected: 'OBTAINED',
  exempt: 'NOT_REQUIRED',
}

async function getInfo(): Promise<AdConsentInfo> {
  const answer = simulated()
  if (answer === 'fail') throw new Error('La plataforma de consentimiento no responde')
  if (answer === 'hang') await new Promise(() => {})
  const status = STATUS[answer] ?? 'UNKNOWN'
  return { status, isConsentFormAvailable: status === 'REQUIRED' || status === 'OBTAINED' }
}

function showForm() {
  return new Promise<AdConsentInfo>((resolve) => {
    const decide = (answer: string) => () => {
      localStorage.setItem(SIMULATED, answer)
      resolve(getInfo())
    }
    dialog.alert('Consentimiento', 'La red de anuncios pregunta si puede usar tus datos.', [
      { text: 'Rechazar', style: 'cancel', onPress: decide('rejected') },
      { text: 'Aceptar', onPress: decide('accepted') },
    ])
  })
}

export const adConsent: AdConsent = {
  requestInfoUpdate: getInfo,
  getInfo,
  loadAndShowFormIfRequired: () => (simulated() === 'ask' ? showForm() : getInfo()),
  getUserChoices: async () => {
    const isAccepted = simulated() === 'accepted'
    return { storeAndAccessInformationOnDevice: isAccepted, selectPersonalisedAds: isAccepted }
  },
  showPrivacyOptionsForm: () => (simulated() ? showForm() : noConsentForm.showPrivacyOptionsForm()),
}
