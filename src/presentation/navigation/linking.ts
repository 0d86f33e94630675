import { CommonActions, type LinkingOptions } from '@react-navigation/native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { moveOptions } from '@/infrastructure/services/navigation/moveTo'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { links } from '@/platform/openUrl'
import { getPathFromState } from './addresses'
import { getStateFromPath } from './deepLinks'

/** A phone that has not named its link by then opens the front page. */
const LOOKUP_MS = 5000

async function getInitialURL() {
  const limit = new Promise<null>((resolve) => setTimeout(() => resolve(null), LOOKUP_MS))
  return Promise.race([links.getInitialUrl(), limit])
}

/** In a browser the page's address is the deep link, so every route has one that opens it again. */
export const linking = {
  prefixes: [links.createUrl('/'), 'ruredezevuv://'],
  // The library's own gives up after 150 ms, which is too early for a phone that is slow to start.
  getInitialURL,
  subscribe: (open) =>
    links.subscribe((url) => {
      navigationService.uncover()
      open(url)
    }),
  getStateFromPath,
  getPathFromState,
  /** A link that arrives while the app runs returns to its place, like every other move. */
  getActionFromState({ routes }) {
    const route = routes.at(-1)
    if (!route) return undefined
    const stack = navigationService.getNavigationRef()?.getRootState()
    return CommonActions.navigate(route.name, route.params, moveOptions(route.name, stack?.routes))
  },
} satisfies LinkingOptions<RootRouteParams>
