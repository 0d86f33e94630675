/** Nothing to show yet. */
export function AudioPlayerModal() {
  return null
}
