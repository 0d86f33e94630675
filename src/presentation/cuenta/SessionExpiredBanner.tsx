/** Nothing to show yet. */
export function SessionExpiredBanner() {
  return null
}
