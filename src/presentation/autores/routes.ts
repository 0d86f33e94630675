import { encode, type RouteRow } from '../navigation/RouteRow'

export const autoresRoutes: RouteRow[] = [
  // No link: readers have no use for it.
  {
    name: 'ScreenAutor',
    title: 'Autores',
    load: () => import('./ScreenAutor'),
    aliases: ['screenautor', 'autor-test'],
  },
  {
    name: 'RedactorScreen',
    title: 'Redacción',
    load: () => import('./RedactorScreen'),
    preset: 'author',
    aliases: ['redactor', 'redactores'],
    requiresParams: true,
    links: [{ path: 'redactor/:redactorId' }],
    // The address of a known writer loads them again, which the route itself cannot.
    address: ({ redactorId, authorSlug }) =>
      authorSlug ? `autores/${encode(authorSlug)}` : `redactor/${encode(redactorId ?? 'redaccion')}`,
  },
  {
    name: 'ColumnistaScreen',
    title: 'Opinión',
    load: () => import('./ColumnistaScreen'),
    preset: 'author',
    aliases: ['columnista', 'columnistas'],
    requiresParams: true,
    address: ({ columnistaId, authorSlug, autorId }) =>
      autorId ? `autores/${encode(autorId)}` : `opinion/${encode(authorSlug ?? columnistaId ?? 'columnista')}`,
  },
]
