import type { ConsentState, ConsentStatus } from '@/domain/entities/ads'
import type { AdRequestOptions } from '@/platform/ads/types'
import { log } from '@/shared/lib/log'
import { consentManager } from '../privacy/consentManager'
import { syncConsentWithUmp, type UmpAnswer } from './umpClient'

type Listener = (state: ConsentState) => void

export const NO_TRACKING_STATUS = 'unavailable'

const resolveMode = (status: ConsentStatus | null) => (consentManager.canShowPersonalizedAds(status) ? 'PA' : 'NPA')

/** What the app may do with ads and data, from the reader's own choices and the consent platform's answer. */
export class ConsentService {
  private state: ConsentState = {
    isReady: false,
    isLoading: false,
    status: null,
    mode: 'NPA',
    temporaryNpa: false,
    lastError: null,
    attStatus: NO_TRACKING_STATUS,
    lastSyncedAt: null,
    formPresented: false,
  }
  private listeners = new Set<Listener>()
  private initializationPromise?: Promise<ConsentState>

  getState = () => this.state
  getMode = () => this.state.mode

  /** Calls the listener at once, and then at every change. */
  subscribe = (listener: Listener) => {
    this.listeners.add(listener)
    listener(this.state)
    return () => void this.listeners.delete(listener)
  }

  /** Never rejects. Callers at the same moment share one run, and a ready state stands; `force` looks again. */
  async initialize(force = false): Promise<ConsentState> {
    if (this.state.isReady && !force) return this.state
    if (!this.initializationPromise || force) {
      // What the reader has just decided holds before the platform has answered.
      const status = consentManager.getConsentStatus() ?? this.state.status
      const mode = this.state.temporaryNpa ? 'NPA' : resolveMode(status)
      this.setState({ isLoading: true, lastError: null, status, mode })
      this.initializationPromise = this.run()
    }
    return this.initializationPromise
  }

  refresh = () => this.initialize(true)

  /** Takes what the reader decided without asking the platform. */
  async syncFromManager() {
    const status = consentManager.getConsentStatus()
    if (!status) return this.refresh()
    const mode = this.state.temporaryNpa ? 'NPA' : resolveMode(status)
    this.setState({ status, mode, isReady: true, lastSyncedAt: new Date().toISOString(), formPresented: false })
    return this.state
  }

  setTemporaryNpa(temporaryNpa: boolean) {
    if (temporaryNpa === this.state.temporaryNpa) return
    this.setState({ temporaryNpa, mode: temporaryNpa ? 'NPA' : resolveMode(this.state.status) })
  }

  /** Follows the reader's choice at once, before the refresh after it has ended. */
  getAdRequestOptions(): AdRequestOptions {
    const options = consentManager.getAdRequestOptions()
    if (!this.state.temporaryNpa) return options
    return {
      requestNonPersonalizedAdsOnly: true,
      customTargeting: { ...options.customTargeting, consent_mode: 'npa', consent_ads: 'denied' },
    }
  }

  private async run() {
    const start = Date.now()
    try {
      const { formPresented, ...synced } = await this.syncWithPlatform(await consentManager.initialize())
      const status = await this.applyTrackingAuthorization(synced.status)
      this.setState({
        status,
        mode: resolveMode(status),
        temporaryNpa: false,
        isReady: true,
        isLoading: false,
        lastSyncedAt: new Date().toISOString(),
        formPresented,
      })
    } catch (error) {
      log.error('[SPLASH-DIAG] [ConsentService] ❌ Error en inicialización tras', Date.now() - start, 'ms:', error)
      const lastError = error instanceof Error ? error : new Error(String(error))
      this.setState({ lastError, isLoading: false, isReady: false })
    }
    this.initializationPromise = undefined
    return this.state
  }

  /** A platform out of reach leaves what the reader told us. */
  private async syncWithPlatform(stored: ConsentStatus) {
    try {
      let answer = await syncConsentWithUmp()
      if (answer.status === 'REQUIRED' || answer.status === 'UNKNOWN') answer = await syncConsentWithUmp()
      // The reader may have decided while the platform was asked.
      const status = await this.applyUmpResult(consentManager.getConsentStatus() ?? stored, answer)
      return { status, formPresented: answer.formPresented }
    } catch {
      return { status: consentManager.getConsentStatus() ?? stored, formPresented: false }
    }
  }

  /** Android has no such authorisation. */
  private applyTrackingAuthorization = async (status: ConsentStatus) =>
    status.appTrackingAuthorized ? consentManager.updateConsentStatus({ appTrackingAuthorized: false }) : status

  private async applyUmpResult(stored: ConsentStatus, answer: UmpAnswer) {
    const { cookiesAccepted, adsPersonalizationAccepted } = reconcile(stored, answer)
    const isSame =
      cookiesAccepted === stored.cookiesAccepted && adsPersonalizationAccepted === stored.adsPersonalizationAccepted
    return isSame ? stored : consentManager.updateConsentStatus({ cookiesAccepted, adsPersonalizationAccepted })
  }

  private setState(changes: Partial<ConsentState>) {
    this.state = { ...this.state, ...changes }
    for (const listener of this.listeners) listener(this.state)
  }
}

function reconcile(stored: ConsentStatus, { status, userChoices }: UmpAnswer) {
  if (status === 'REQUIRED') return { cookiesAccepted: false, adsPersonalizationAccepted: false }
  if (status === 'NOT_REQUIRED') {
    // Who chose only the essential cookies keeps that choice, also where nobody has to be asked.
    const isRefusal = stored.cookiesAccepted && !stored.adsPersonalizationAccepted
    return isRefusal ? stored : { cookiesAccepted: true, adsPersonalizationAccepted: true }
  }
  return {
    cookiesAccepted:
      userChoices?.storeAndAccessInformationOnDevice ?? (status === 'OBTAINED' || stored.cookiesAccepted),
    adsPersonalizationAccepted: userChoices?.selectPersonalisedAds ?? stored.adsPersonalizationAccepted,
  }
}

export const consentService = new ConsentService()
