import { useEffect } from 'react'
import { startupTimeline } from '@/infrastructure/services/analytics/startupTimeline'
import { consentService } from '@/infrastructure/services/ads/consentService'
import { initAdsSDK } from '@/infrastructure/services/ads/initAdsSDK'
import { log } from '@/shared/lib/log'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'

const GUARD_MS = 1500

/** Asks for consent and starts the ads once the first frames are drawn; ads that cannot wait are not personalised. */
export function useAdsStart() {
  useEffect(() => {
    const guard = setTimeout(() => {
      // Once the reader's consent is known it holds, however long the ads library takes to start.
      if (!consentService.getState().isReady) consentService.setTemporaryNpa(true)
    }, GUARD_MS)
    const task = scheduleIdleTask(() => void startConsentAndAds().finally(() => clearTimeout(guard)), {
      timeout: GUARD_MS,
    })
    return () => {
      task.cancel()
      clearTimeout(guard)
    }
  }, [])
}

async function startConsentAndAds() {
  try {
    startupTimeline.markPhase('consent_check_start')
    const consent = await consentService.initialize()
    startupTimeline.markPhase('consent_check_end')
    if (consent.isReady) consentService.setTemporaryNpa(false)
    startupTimeline.markPhase('ads_init_start')
    await initAdsSDK()
    startupTimeline.markPhase('ads_init_end')
  } catch (error) {
    log.error('❌ [App] Error en inicialización de ads:', error)
  }
}
