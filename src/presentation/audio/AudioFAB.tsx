/** Nothing to show yet. */
export function AudioFAB() {
  return null
}
