import type { RouteRow } from '../navigation/RouteRow'

export const podcastsRoutes: RouteRow[] = [
  {
    name: 'PodcastScreen',
    title: 'Podcasts',
    load: () => import('./PodcastScreen'),
    aliases: ['podcast', 'podcasts'],
    links: ['podcast'],
  },
  {
    name: 'PodcastPlayerScreen',
    title: 'Podcasts',
    load: () => import('./PodcastPlayerScreen'),
    preset: 'podcastPlayer',
    aliases: ['podcast-player', 'player'],
    requiresParams: true,
    links: ['podcast/:episodeId'],
    none: 'reproductor',
  },
  {
    name: 'PodcastShowPerfil',
    title: 'Podcasts',
    load: () => import('./PodcastShowPerfil'),
    aliases: ['podcastshowperfil', 'podcast-show-perfil'],
    requiresParams: true,
    links: ['podcast/show/:showId'],
    none: 'programa',
  },
]
