import type { LinkingOptions } from '@react-navigation/native'
import type { RootRouteParams } from '@/domain/entities/routes'
import { links } from '@/platform/openUrl'
import { getPathFromState } from './addresses'
import { getStateFromPath } from './deepLinks'

/** In a browser the page's address is the deep link, so every route has one that opens it again. */
export const linking: LinkingOptions<RootRouteParams> = {
  prefixes: [links.createUrl('/'), 'ruredezevuv://'],
  getStateFromPath,
  getPathFromState,
}
