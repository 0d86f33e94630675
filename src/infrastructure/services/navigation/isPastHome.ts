/**
 * Whether a screen lies below the front page. Only what a link opened first does, and a move that returned to it would
 * lose the reader's place.
 */
export function isPastHome(screen: string, routes: readonly { name: string }[] = []) {
  const names = routes.map(({ name }) => name)
  return names.includes(screen) && names.lastIndexOf(screen) < names.lastIndexOf('Home')
}
