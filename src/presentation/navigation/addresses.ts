import type { NavigationState, PartialState } from '@react-navigation/native'
import { getStateFromPath } from './deepLinks'
import { encode, type Params, type RouteRow } from './RouteRow'
import { routeNamed } from './routes'

/** The first of its links, with the parameters in their places. Records never go into an address. */
function fill({ links: [link = ''] = [], none = 'todos' }: RouteRow, params: Params) {
  const path = typeof link === 'string' ? link : link.path
  return path.replace(/:(\w+)/g, (_match, name: string) => encode(params[name] || none))
}

const opensArticle = (path: string) => getStateFromPath(path).routes.some(({ params }) => params && 'urlPath' in params)

export function getPathFromState(state: NavigationState | PartialState<NavigationState>) {
  const route = state.routes[state.index ?? state.routes.length - 1]
  const row = routeNamed(route?.name)
  const params = (route?.params ?? {}) as Params
  const path = row ? (row.address?.(params) ?? fill(row, params)) : ''
  // An article's own address may look like that of another place.
  return params.urlPath && !opensArticle(path) ? `/nota/${encode(params.urlPath)}` : `/${path}`
}
