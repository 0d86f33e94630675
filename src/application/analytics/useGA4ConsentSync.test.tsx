import { renderHook } from '@testing-library/react-native'
import type { ConsentState } from '@/domain/entities/ads'
import { consentBridge } from '@/infrastructure/services/ads/consentBridge'
import { ga4Bridge } from '@/infrastructure/services/analytics/ga4Bridge'
import { useGA4ConsentSync } from './useGA4ConsentSync'

it('hands each new decision to analytics once, from the first that is certain', () => {
  const sent: string[] = []
  jest.spyOn(ga4Bridge, 'setConsent').mockImplementation(async (granted) => void sent.push(`consent ${granted}`))
  jest.spyOn(ga4Bridge, 'enable').mockImplementation(async () => void sent.push('enable'))
  jest.spyOn(ga4Bridge, 'disable').mockImplementation(async () => void sent.push('disable'))
  let tell!: (state: ConsentState) => void
  jest.spyOn(consentBridge, 'subscribe').mockImplementation((listener) => ((tell = listener), () => {}))
  renderHook(() => useGA4ConsentSync())

  const decide = (isReady: boolean, cookiesAccepted: boolean) =>
    tell({ isReady, status: { cookiesAccepted } } as ConsentState)
  decide(false, true)
  expect(sent).toEqual([])
  decide(true, false)
  decide(true, false)
  decide(true, true)
  decide(true, false)
  expect(sent).toEqual(['consent false', 'disable', 'consent true', 'enable', 'consent false', 'disable'])
})
