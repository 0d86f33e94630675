import type { RouteRow } from '../navigation/RouteRow'

export const portadaRoutes: RouteRow[] = [
  {
    name: 'Home',
    tabRoute: true,
    screenName: 'HomeScreen',
    preset: 'homeSection',
    aliases: ['home', 'inicio', '/', ''],
    address: () => '',
  },
]
