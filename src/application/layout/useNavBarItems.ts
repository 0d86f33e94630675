import { useKeptFresh } from '../common/useKeptFresh'
import { useNavBarStore } from './useNavBarStore'

/** The strip's sections alone, read whenever they are missing or old: what only their reading changes draws nothing. */
export function useNavBarItems() {
  useKeptFresh(useNavBarStore((state) => state.fetchNavBarData))
  return useNavBarStore((state) => state.navItems)
}
