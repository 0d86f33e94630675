import type { RouteRow } from '../navigation/RouteRow'

export const portadaRoutes: RouteRow[] = [
  {
    name: 'Home',
    screenName: 'HomeScreen',
    preset: 'homeSection',
    aliases: ['home', 'inicio', '/', ''],
    address: () => '',
  },
]
