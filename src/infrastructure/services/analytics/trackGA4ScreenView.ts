import { readRecord, readText } from '@/shared/utils/read'
import { getSectionNavigationName } from '@/shared/utils/sectionNames'
import { ga4Bridge } from './ga4Bridge'
import type { ScreenView } from './ga4Service'

interface ScreenViewInput {
  routeName?: string
  routeParams?: unknown
  /** For the caller's own bookkeeping, like the next one: analytics is not told. */
  previousRouteName?: string
  source?: string
}

/** What analytics is told of a route, or null for one without a name. */
export function normalizeGA4ScreenView({ routeName, routeParams }: ScreenViewInput): ScreenView | null {
  const screen_name = routeName?.trim()
  if (!screen_name) return null
  const given = screen_name === 'Seccion' ? readText(readRecord(routeParams).section).trim() : ''
  const section = getSectionNavigationName(given) || given
  return { screen_name, screen_class: screen_name, ...(section && { section }) }
}

export async function trackGA4ScreenView(input: ScreenViewInput) {
  const view = normalizeGA4ScreenView(input)
  if (view) await ga4Bridge.logScreenView(view)
}
