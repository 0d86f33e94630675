import { useNavigation } from '@react-navigation/native'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import type { InterstitialTrigger } from '@/domain/entities/interstitial'
import { determineTriggerType } from '@/infrastructure/services/ads/determineTriggerType'
import { InterstitialManager } from '@/infrastructure/services/ads/InterstitialManager'
import { navigationService } from '@/infrastructure/services/navigation/NavigationService'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'

interface GoBackOptions {
  /** Chooses the rules for the ad, never where the reader goes. */
  overrideTrigger?: InterstitialTrigger
  /** For who came by the screen's own address. The front page, unless told. */
  fallbackDestination?: { name: string; params?: object }
  metadata?: Record<string, unknown>
}

const TARGETS: Partial<Record<InterstitialTrigger, string>> = {
  nota_to_home: 'Home',
  nota_to_section: 'Seccion',
  nota_to_nota: 'NotaA',
  section_to_nota: 'NotaA',
}

/** The way back from an article. A full-screen ad may come first; whatever becomes of it, the reader goes back. */
export function useInterstitialNavigation(fromScreen: string) {
  const navigation = useNavigation()

  const goBackWithInterstitial = async ({
    overrideTrigger,
    fallbackDestination = { name: 'Home' },
    metadata,
  }: GoBackOptions = {}) => {
    const { routes = [], index = 0 } = navigation.getState() ?? {}
    const before = routes[index - 1]?.name ?? fallbackDestination.name
    const toScreen = (overrideTrigger && TARGETS[overrideTrigger]) ?? before
    const trigger = overrideTrigger ?? determineTriggerType({ fromScreen, toScreen })
    const pacing = InterstitialManager.getInstance()
    const { arrivals } = navigationService
    await pacing.showInterstitial(trigger, {
      fromScreen,
      toScreen,
      navigationMethod: 'goBack',
      userType: useUserTypeStore.getState().userType,
      timestamp: Date.now(),
      params: fallbackDestination.params,
      sessionStats: pacing.getSessionStats(),
      metadata,
    })
    // What was tapped outside the app during the ad has led the reader elsewhere.
    if (navigationService.arrivals !== arrivals) return
    if (navigation.canGoBack()) navigation.goBack()
    else handleNavigate(fallbackDestination.name, navigation, fallbackDestination.params)
  }
  return { goBackWithInterstitial }
}
