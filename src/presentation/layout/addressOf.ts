import { getPathFromState } from '@/presentation/navigation/addresses'
import { findRouteConfig, trimSlashes } from '@/presentation/navigation/routeMappings'

/** The page's address of a place, named as for `handleNavigate`. */
export function addressOf(target: string) {
  const name = findRouteConfig(target)?.screenName ?? 'Seccion'
  const params = name === 'Seccion' ? { section: trimSlashes(target) } : undefined
  return getPathFromState({ routes: [{ name, params }] })
}
