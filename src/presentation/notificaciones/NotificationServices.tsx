import { loadPreferenceActions } from '@/application/notificaciones/loadPreferenceActions'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'

/** Listens for notifications as soon as the first screen is there. */
export const NotificationServices = overlayOnDemand(async () => {
  // The second is then at hand for every change of the preferences, also without a connection.
  const [unit] = await Promise.all([
    import('@/application/notificaciones/notificationServices'),
    loadPreferenceActions(),
  ])
  return unit.NotificationServices
})
