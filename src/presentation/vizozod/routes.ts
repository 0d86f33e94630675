import type { RouteRow } from '../navigation/RouteRow'

export const vizozodRoutes: RouteRow[] = [
  {
    name: 'Vizozodr',
    tabRoute: true,
    title: 'Vizozodr',
    screenName: 'VizozodScreen',
    load: () => import('./VizozodScreen'),
    preset: 'vizozod',
    aliases: ['explorar', 'explore'],
    links: ['explorar'],
  },
]
