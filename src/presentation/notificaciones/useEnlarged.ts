import type { TextStyle } from 'react-native'
import { useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { scaleTextStyle } from '@/presentation/theme/textScale'

/** Lists of short lines are large enough as they are: only the largest text size enlarges them. */
export function useEnlarged() {
  const isLarge = useFontSizeStore(({ fontSize }) => fontSize === 'large')
  return { isLarge, enlarged: (style: TextStyle) => (isLarge ? scaleTextStyle(style, 1.25) : style) }
}
