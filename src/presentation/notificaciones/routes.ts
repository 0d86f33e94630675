import type { RouteRow } from '../navigation/RouteRow'

export const notificacionesRoutes: RouteRow[] = [
  {
    name: 'NotificationScreen',
    load: () => import('./NotificationScreen'),
    preset: 'account',
    aliases: ['notifications', 'notificaciones'],
    links: ['notificaciones'],
  },
  {
    name: 'NotificationPreferencesScreen',
    load: () => import('./NotificationPreferencesScreen'),
    preset: 'account',
    links: ['notificaciones/preferencias'],
  },
]
