import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

/** Listens for notifications as soon as the first screen is there. */
export const NotificationServices = overlayOnDemand(() =>
  import('@/application/notificaciones/notificationServices').then((unit) => unit.NotificationServices),
)
