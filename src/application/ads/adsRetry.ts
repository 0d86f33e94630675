const lasting = {
  backoffMultiplier: 2,
  /** Faults of the network or of the ad server, which may pass; having no ad does not. */
  retryableErrorCodes: ['ERROR_CODE_NETWORK_ERROR', 'ERROR_CODE_INTERNAL_ERROR', '2', '0'],
}

/** How often an ad that failed is asked for again. Times in milliseconds. */
export const ADS_RETRY_CONFIG = {
  banner: { ...lasting, maxRetries: 3, initialDelay: 2000, maxDelay: 16_000, allowManualRetry: true },
  box: { ...lasting, maxRetries: 3, initialDelay: 2000, maxDelay: 16_000, allowManualRetry: true },
  interstitial: { ...lasting, maxRetries: 2, initialDelay: 3000, maxDelay: 12_000, allowManualRetry: false },
  rewarded: { ...lasting, maxRetries: 1, initialDelay: 3000, maxDelay: 6000, allowManualRetry: true },
}

type AdKind = keyof typeof ADS_RETRY_CONFIG

/** `attempt` counts the retries already made. */
export function shouldRetryAd(kind: AdKind, errorCode: string, attempt: number) {
  const { maxRetries, retryableErrorCodes } = ADS_RETRY_CONFIG[kind]
  return attempt < maxRetries && retryableErrorCodes.includes(errorCode)
}

export function getRetryDelay(kind: AdKind, attempt: number) {
  const { initialDelay, backoffMultiplier, maxDelay } = ADS_RETRY_CONFIG[kind]
  return Math.min(initialDelay * backoffMultiplier ** attempt, maxDelay)
}

/** The reader may ask once more by hand. */
export function shouldShowManualRetry(kind: AdKind, attempt: number) {
  const { allowManualRetry, maxRetries } = ADS_RETRY_CONFIG[kind]
  return allowManualRetry && attempt >= maxRetries
}

/** All of it at once. */
export const getRetryInfo = (kind: AdKind, errorCode: string, attempt: number) => ({
  attempt,
  maxRetries: ADS_RETRY_CONFIG[kind].maxRetries,
  nextDelay: getRetryDelay(kind, attempt),
  willRetry: shouldRetryAd(kind, errorCode, attempt),
  canManualRetry: shouldShowManualRetry(kind, attempt),
})
