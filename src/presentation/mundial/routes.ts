import { wholeNumber, type RouteRow } from '../navigation/RouteRow'

export const mundialRoutes: RouteRow[] = [
  {
    name: 'MundialHub',
    title: 'Mundial 2026',
    screenName: 'MundialHubScreen',
    load: () => import('./MundialHubScreen'),
    preset: 'mundialHub',
    aliases: ['mundial', 'mundialhub', 'mundial-hub'],
    links: ['mundial'],
  },
  {
    name: 'MundialMatchCenter',
    title: 'Partido del Mundial',
    screenName: 'MundialMatchCenterScreen',
    load: () => import('./MundialMatchCenterScreen'),
    after: 'MundialHub',
    preset: 'mundialHub',
    links: [{ path: 'mundial/partido/:fixtureId', read: ({ fixtureId }) => ({ fixtureId: wholeNumber(fixtureId) }) }],
    none: '0',
  },
]
