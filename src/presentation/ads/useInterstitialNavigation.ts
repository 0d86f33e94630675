import { useNavigation } from '@react-navigation/native'
import { handleNavigate } from '@/presentation/navigation/HandleNavigate'

/** The way back from a screen. No full-screen ad precedes it yet. */
export function useInterstitialNavigation(_screenName: string) {
  const navigation = useNavigation()
  const goBackWithInterstitial = (_options?: { overrideTrigger?: string }) => {
    if (navigation.canGoBack()) navigation.goBack()
    else handleNavigate('Home', navigation)
  }
  return { goBackWithInterstitial }
}
