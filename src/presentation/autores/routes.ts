import type { RouteRow } from '../navigation/RouteRow'

export const autoresRoutes: RouteRow[] = [
  {
    name: 'ScreenAutor',
    title: 'Autores',
    load: () => import('./ScreenAutor'),
    aliases: ['screenautor', 'autor-test'],
    links: ['pruebas/autores'],
  },
  {
    name: 'RedactorScreen',
    title: 'Redacción',
    load: () => import('./RedactorScreen'),
    preset: 'author',
    aliases: ['redactor', 'redactores'],
    requiresParams: true,
    links: [{ path: 'redactor/:redactorId' }],
    address: ({ redactorId, authorSlug }) =>
      `redactor/${encodeURIComponent(String(redactorId ?? authorSlug ?? 'redaccion'))}`,
  },
  {
    name: 'ColumnistaScreen',
    title: 'Opinión',
    load: () => import('./ColumnistaScreen'),
    preset: 'author',
    aliases: ['columnista', 'columnistas'],
    requiresParams: true,
    address: ({ columnistaId, authorSlug }) =>
      `opinion/${encodeURIComponent(String(authorSlug ?? columnistaId ?? 'columnista'))}`,
  },
]
