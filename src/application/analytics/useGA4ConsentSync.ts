import { useEffect } from 'react'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'

/** Analytics collects nothing until the reader accepts cookies, and stops when they take that back. */
export function useGA4ConsentSync() {
  useEffect(() => {
    let applied: boolean | undefined
    return consentBridge.subscribe(({ isReady, status }) => {
      const granted = status?.cookiesAccepted ?? false
      if (!isReady || granted === applied) return
      applied = granted
      void ga4Bridge.setConsent(granted)
      void (granted ? ga4Bridge.enable() : ga4Bridge.disable())
    })
  }, [])
}
