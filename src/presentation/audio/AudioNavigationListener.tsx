/** Nothing to show yet. */
export function AudioNavigationListener() {
  return null
}
