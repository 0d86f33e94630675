/** Nothing to show yet. */
export function AdConsentBanner() {
  return null
}
