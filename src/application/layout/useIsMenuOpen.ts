import { useSidebarStore } from './useSidebarStore'
import { useVerMasModal } from './useVerMasModal'

/** The reader looks for a way on. What floats over the screens stands aside, or it would hide the entries. */
export function useIsMenuOpen() {
  const isSheetOpen = useVerMasModal((sheet) => sheet.isOpen)
  const isSidebarShown = useSidebarStore((sidebar) => sidebar.isShown)
  return isSheetOpen || isSidebarShown
}
