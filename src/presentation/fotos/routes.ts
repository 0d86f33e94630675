import { wholeNumber, type RouteRow } from '../navigation/RouteRow'

export const fotosRoutes: RouteRow[] = [
  {
    name: 'FotosScreen',
    title: 'Fotogalerías',
    load: () => import('./FotosScreen'),
    aliases: ['fotos', 'fotogalerias', 'galeria-fotos'],
    links: [
      {
        path: 'fotos/:galleryId',
        read: ({ galleryId, initialIndex }) => ({ galleryId, initialIndex: wholeNumber(initialIndex) || 0 }),
      },
    ],
    none: 'todas',
  },
]
