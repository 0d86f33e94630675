import { device } from '@/platform/device'
import { useDeviceStore } from '@/application/cuenta/useDeviceStore'
import type { AnalyticsEvent } from '@/domain/entities/analytics'
import { appVersion } from '@/shared/config/settings'
import { log } from '@/shared/lib/log'
import { createUuid } from '@/shared/utils/createUuid'

/** What the analytics store asks of the phone and of its back end. */
export class AnalyticsService {
  private static instance?: AnalyticsService

  static getInstance() {
    return (this.instance ??= new AnalyticsService())
  }

  async syncEvents(events: AnalyticsEvent[]) {
    try {
      // The client is fetched with the first records that are to be sent.
      const { default: factory } = await import('@/infrastructure/api/AnalyticsService')
      const { success, errors } = await factory.createService().syncEvents(events)
      if (!success) log.warn('[AnalyticsStore] syncEvents completed with backend warnings/errors', errors)
      return success
    } catch (error) {
      log.error('[AnalyticsStore] Failed to sync events', error)
      return false
    }
  }

  async getDeviceId() {
    if (!useDeviceStore.getState().deviceId) await useDeviceStore.getState().loadDeviceId()
    return useDeviceStore.getState().deviceId ?? createUuid()
  }

  getAppVersion = () => appVersion || '1.0.0'

  getPlatform = () => (device.system.toLowerCase().includes('ios') ? 'ios' : 'android')
}
