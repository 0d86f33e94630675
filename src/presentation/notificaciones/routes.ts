import type { RouteRow } from '../navigation/RouteRow'

export const notificacionesRoutes: RouteRow[] = [
  {
    name: 'NotificationScreen',
    title: 'Notificaciones',
    load: () => import('./NotificationScreen'),
    preset: 'account',
    aliases: ['notifications', 'notificaciones'],
    links: ['notificaciones'],
  },
  {
    name: 'NotificationPreferencesScreen',
    title: 'Preferencias de notificaciones',
    load: () => import('./NotificationPreferencesScreen'),
    preset: 'account',
    links: ['notificaciones/preferencias'],
  },
]
