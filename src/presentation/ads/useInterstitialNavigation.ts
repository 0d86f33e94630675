import { useNavigation } from '@react-navigation/native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { InterstitialTrigger } from '@/domain/entities/interstitial'
import { determineTriggerType } from '@/infrastructure/services/ads/determineTriggerType'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { useGoBack } from '@/presentation/navigation/useGoBack'

/** The way back from an article. A full-screen ad may come first; whatever becomes of it, the reader goes back. */
export function useInterstitialNavigation(fromScreen: string) {
  const navigation = useNavigation()
  const goBack = useGoBack()

  /** The trigger only chooses the ad's rules, never where the reader goes. */
  const goBackWithInterstitial = async ({ overrideTrigger }: { overrideTrigger?: InterstitialTrigger } = {}) => {
    const { routes = [], index = 0 } = navigation.getState() ?? {}
    const toScreen = overrideTrigger === 'nota_to_home' ? 'Home' : (routes[index - 1]?.name ?? 'Home')
    const trigger = overrideTrigger ?? determineTriggerType({ fromScreen, toScreen })
    const pacing = InterstitialManager.getInstance()
    await pacing.showInterstitial(trigger, {
      fromScreen,
      toScreen,
      navigationMethod: 'goBack',
      userType: useUserTypeStore.getState().userType,
      timestamp: Date.now(),
      sessionStats: pacing.getSessionStats(),
    })
    goBack()
  }
  return { goBackWithInterstitial }
}
