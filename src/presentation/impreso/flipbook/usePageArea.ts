import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FLIPBOOK_LAYOUT } from '@/presentation/theme/layoutTokens'
import { useFlipbookOrientation } from './useFlipbookOrientation'

interface PageAreaOptions {
  supportLandscape: boolean
  onTurn: () => void
}

/** The room of a page: the window, less what stands above it. */
export function usePageArea({ supportLandscape, onTurn }: PageAreaOptions) {
  const { width, height, isLandscape } = useFlipbookOrientation({
    // A double page is best read with the phone on its side.
    lockedOrientation: 'all',
    allowOrientationChange: supportLandscape,
    onOrientationChange: onTurn,
  })
  const insets = useSafeAreaInsets()
  // Upright there is room for the buttons above the newspaper's name.
  const top = isLandscape ? 0 : insets.top + FLIPBOOK_LAYOUT.overlayButtonTop
  return { isLandscape, insets, top, area: { width, height: Math.max(1, height - top) } }
}
