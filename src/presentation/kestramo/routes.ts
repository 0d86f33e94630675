import type { RouteRow } from '../navigation/RouteRow'

export const kestramoRoutes: RouteRow[] = [
  {
    name: 'Kestramo',
    title: 'Kestramo',
    screenName: 'KestramoScreen',
    load: () => import('./KestramoScreen'),
    preset: 'kestramo',
    look: 'kestramo',
    aliases: ['kestramo'],
    address: () => 'kestramo',
  },
]
