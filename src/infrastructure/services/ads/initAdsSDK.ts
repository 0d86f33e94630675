import { ads } from '@/platform/ads'
import { safeAsyncStorage } from '@/infrastructure/storage/safeAsyncStorage'
import { log } from '@/shared/lib/log'
import { errorText } from '@/shared/utils/errorText'
import { ppidService } from '../cuenta/ppidService'

const STATUS_KEY = '@ads_initialization_status'
const TIMESTAMP_KEY = '@ads_initialization_timestamp'
const ERROR_KEY = '@ads_initialization_error'

let start: Promise<void> | undefined
let isStarted = false
let failure: Error | undefined

/** Starts the ads library, once in the life of the app: a start that failed is not tried again. */
export const initAdsSDK = () => (start ??= run())

export const isAdsSDKInitialized = () => isStarted
export const getInitializationError = () => failure

/** For a caller that goes on whether there are ads or not. */
export const ensureAdsInitialized = () => initAdsSDK().catch(() => {})

async function run() {
  try {
    // Every request for an ad names this installation.
    await ppidService.getPPID()
    await ads.initialize({
      maxAdContentRating: 'T',
      tagForChildDirectedTreatment: false,
      tagForUnderAgeOfConsent: false,
    })
    isStarted = true
    await safeAsyncStorage.setItem(STATUS_KEY, 'initialized')
    await safeAsyncStorage.setItem(TIMESTAMP_KEY, String(Date.now()))
  } catch (error) {
    log.error('[Ads SDK] Error fatal al inicializar SDK', error)
    failure = error as Error
    await safeAsyncStorage.setItem(STATUS_KEY, 'error')
    await safeAsyncStorage.setItem(ERROR_KEY, errorText(error))
    throw error
  }
}
