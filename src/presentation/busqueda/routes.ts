import { encode, type RouteRow } from '../navigation/RouteRow'

export const busquedaRoutes: RouteRow[] = [
  {
    name: 'SearchScreen',
    title: ({ initialQuery }) => (initialQuery ? `“${String(initialQuery)}”` : 'Buscar'),
    load: () => import('./SearchScreen'),
    soon: true,
    preset: 'search',
    aliases: ['search', 'buscar'],
    links: [{ path: 'buscar', read: ({ initialQuery = '' }) => ({ initialQuery }) }],
    address: ({ initialQuery }) => (initialQuery ? `buscar?initialQuery=${encode(initialQuery)}` : 'buscar'),
  },
]
