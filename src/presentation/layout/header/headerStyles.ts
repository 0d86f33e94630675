import { StyleSheet } from 'react-native'
import { BORDER_WIDTH, LAYOUT_HEIGHTS, Z_INDEX } from '@/presentation/theme/layoutTokens'
import { inLooks } from '@/presentation/theme/look'

const line = BORDER_WIDTH.hairline

export const sheets = inLooks((look) => {
  const borderColor = look.isDark ? look.text : look.line
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: LAYOUT_HEIGHTS.header,
      backgroundColor: look.ground,
      borderBottomWidth: line,
      borderColor,
      ...(!look.isDark && { zIndex: Z_INDEX.header, elevation: 12 }),
    },
    left: { width: '15%', height: '100%', borderRightWidth: line, borderColor },
    centre: { width: '60%', height: '100%', alignItems: 'center', justifyContent: 'center' },
    right: { width: '25%', height: '100%', flexDirection: 'row', borderLeftWidth: line, borderColor },
    bell: { flex: 1 },
    // The whole cell answers to the finger.
    button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    logo: { width: 194, maxWidth: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  })
})
