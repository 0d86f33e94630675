/** Nothing to show yet. */
export function AdSlot() {
  return null
}
