type Routes = readonly { name: string }[]

interface Navigation {
  navigate: (screen: any, params: any, options: object) => void
  getState?: () => { routes: Routes } | undefined
}

/**
 * The app's ordinary move: back to the screen where it is open already, or else on top. What lies below the front page
 * is left there: only a link opened it, and a return to it would lose the reader's place.
 */
export function moveTo(navigation: Navigation, screen: string, params?: unknown) {
  navigation.navigate(screen, params, moveOptions(screen, navigation.getState?.()?.routes))
}

/** The same for who makes the action and leaves the move to the navigator. */
export function moveOptions(screen: string, routes: Routes = []) {
  const names = routes.map(({ name }) => name)
  return { pop: names.lastIndexOf(screen) >= names.lastIndexOf('Home') }
}
