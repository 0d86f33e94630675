import type { LinkingOptions } from '@react-navigation/native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { links } from '@/platform/openUrl'
import { getPathFromState } from './addresses'
import { getStateFromPath } from './deepLinks'

/** In a browser the page's address is the deep link, so every route has one that opens it again. */
export const linking = {
  prefixes: [links.createUrl('/'), 'ruredezevuv://'],
  // The library's own gives up after 150 ms, and a phone that is slow to start would open the front page instead.
  getInitialURL: links.getInitialUrl,
  subscribe: links.subscribe,
  getStateFromPath,
  getPathFromState,
} satisfies LinkingOptions<RootRouteParams>
