import type { RouteRow } from '../navigation/RouteRow'

export const impresoRoutes: RouteRow[] = [
  {
    name: 'Impreso',
    tabRoute: true,
    title: 'Edición impresa',
    screenName: 'ImpresoScreen',
    load: () => import('./ImpresoScreen'),
    preset: 'impreso',
    aliases: ['impreso', 'portada-impresa', 'edicion-impresa', 'edicion impresa'],
    links: ['impreso'],
  },
]
