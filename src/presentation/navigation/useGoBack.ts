import { useNavigation } from '@react-navigation/native'
import { handleNavigate } from './HandleNavigate'

/** The way back from a screen: to the one before, or to the front page for who came by the screen's own address. */
export function useGoBack() {
  const navigation = useNavigation()
  return () => (navigation.canGoBack() ? navigation.goBack() : handleNavigate('Home', navigation))
}
