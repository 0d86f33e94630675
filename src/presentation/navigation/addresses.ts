import type { NavigationState, PartialState } from '@react-navigation/native'
import { getStateFromPath } from './deepLinks'
import { encode, type Params, type RouteRow } from './RouteRow'
import { routeNamed } from './routes'

/** A link of the row, the first unless told, with the parameters in their places. Records never go into an address. */
function fill({ links = [], none = 'todos' }: RouteRow, params: Params, link = links[0] ?? '') {
  const path = typeof link === 'string' ? link : link.path
  return path.replace(/:(\w+)/g, (_match, name: string) => encode(params[name] || none))
}

export function getPathFromState(state: NavigationState | PartialState<NavigationState>) {
  const route = state.routes[state.index ?? state.routes.length - 1]
  const row = routeNamed(route?.name)
  const params = (route?.params ?? {}) as Params
  if (!row) return '/'
  const path = row.address?.(params) ?? fill(row, params)
  // An article's own address may look like that of another place.
  const isMistaken = params.urlPath && getStateFromPath(path).routes[0]?.name !== row.name
  return `/${isMistaken ? fill(row, params, row.links?.at(-1)) : path}`
}
