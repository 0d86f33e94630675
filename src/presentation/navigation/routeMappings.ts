import { DEV_ROUTES } from '../dev/devRoutes'
import { routes } from './routes'

export interface RouteMapping {
  /** The route to open. */
  screenName: string
  /** Other names of the place, in lower case. */
  aliases: string[]
  /** One of the four main places. */
  tabRoute?: boolean
  isEnabled?: () => boolean
  /** Must not open without parameters. */
  requiresParams?: boolean
}

/** What callers may call a place, and the route that shows it. The first row that matches wins. */
export const ROUTE_MAPPINGS: RouteMapping[] = [
  ...routes.flatMap(({ name: screenName, aliases = [], aliasesWithParams, tabRoute, isEnabled, requiresParams }) => [
    // First, so that the route's own name also asks for them.
    ...(aliasesWithParams ? [{ screenName, aliases: aliasesWithParams, isEnabled, requiresParams: true }] : []),
    { screenName, aliases, tabRoute, isEnabled, requiresParams },
  ]),
  ...DEV_ROUTES,
]

export const isRouteConfigEnabled = (row: RouteMapping) => row.isEnabled?.() ?? true

/** Without one "/" at each end. */
export const trimSlashes = (text: string) => text.replace(/^\//, '').replace(/\/$/, '')

function findRow(name: string) {
  const key = trimSlashes(name).toLowerCase()
  return ROUTE_MAPPINGS.find((row) => row.screenName.toLowerCase() === key || row.aliases.includes(key))
}

export function findRouteConfig(name: string) {
  const row = findRow(name)
  return row && isRouteConfigEnabled(row) ? row : undefined
}

export function findDisabledRouteConfig(name: string) {
  const row = findRow(name)
  return row && !isRouteConfigEnabled(row) ? row : undefined
}

export const getEnabledRouteMappings = () => ROUTE_MAPPINGS.filter(isRouteConfigEnabled)

export const isTabRoute = (screenName: string) =>
  ROUTE_MAPPINGS.find((row) => row.screenName === screenName)?.tabRoute ?? false
