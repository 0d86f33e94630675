import type { RouteRow } from '../navigation/RouteRow'

export const videoRoutes: RouteRow[] = [
  {
    name: 'VideoScreen',
    title: 'Videos',
    load: () => import('./VideoScreen'),
    aliases: ['videos', 'video', 'galeria-videos'],
    links: [{ path: 'video/:videoId', read: ({ videoId, autoplay }) => ({ videoId, autoplay: autoplay === 'true' }) }],
  },
]
