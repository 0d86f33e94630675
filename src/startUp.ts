import { orientation } from '@/platform/orientation'
import { push } from '@/platform/push'
import { configureGA4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { ga4Service } from '@/infrastructure/services/analytics/ga4Service'
import { startupTimeline } from '@/infrastructure/services/analytics/startupTimeline'
import { imageCacheService } from '@/infrastructure/services/diagnostics/ImageCacheService'
import { performanceService } from '@/infrastructure/services/diagnostics/PerformanceService'
import { setupGlobalErrorHandler } from '@/infrastructure/services/errorCapture'
import { handleNotification } from '@/application/notificaciones/foregroundNotifications'
import { log } from '@/shared/lib/log'

// Once, when the app's code is loaded: events reported before this moment now go out in order.
configureGA4Bridge(ga4Service)
push.setForegroundHandler(handleNotification)

/** Once the first frame is there. */
export function startUp() {
  try {
    setupGlobalErrorHandler()
  } catch (err) {
    log.warn('[App] Failed to setup global error handler', { err })
  }
  orientation.release().catch((err: unknown) => log.warn('[App] The screen cannot be held upright', { err }))
  startupTimeline.markPhase('navigation_ready')
  performanceService.initialize()
  imageCacheService.initialize()
  const timer = setTimeout(() => {
    performanceService.markTTI()
    startupTimeline.markPhase('first_interaction_ready')
    setTimeout(() => startupTimeline.complete(), 500)
  }, 100)
  return () => {
    clearTimeout(timer)
    imageCacheService.cleanup()
  }
}
