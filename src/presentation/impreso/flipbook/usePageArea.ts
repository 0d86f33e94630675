import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FLIPBOOK_LAYOUT } from '@/presentation/theme/layoutTokens'

/** The room of a page: the window, less what stands above it. */
export function usePageArea() {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const isLandscape = window.width > window.height
  // Upright there is room for the buttons above the newspaper's name.
  const top = isLandscape ? 0 : insets.top + FLIPBOOK_LAYOUT.overlayButtonTop
  return { isLandscape, insets, top, area: { width: window.width, height: Math.max(1, window.height - top) } }
}
