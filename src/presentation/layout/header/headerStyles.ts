import { StyleSheet } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, LAYOUT_HEIGHTS, Z_INDEX } from '@/presentation/theme/layoutTokens'

const line = BORDER_WIDTH.hairline

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: LAYOUT_HEIGHTS.header,
    backgroundColor: colors.white,
    borderBottomWidth: line,
    borderBottomColor: colors.borderLine,
    zIndex: Z_INDEX.header,
    elevation: 12,
  },
  left: { width: '15%', height: '100%', borderRightWidth: line, borderRightColor: colors.borderLine },
  centre: { width: '60%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  right: {
    width: '25%',
    height: '100%',
    flexDirection: 'row',
    borderLeftWidth: line,
    borderLeftColor: colors.borderLine,
  },
  bell: { flex: 1 },
  // The whole cell answers to the finger.
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 194, maxWidth: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
})

export const kestramoStyles = StyleSheet.create({
  bar: {
    ...styles.bar,
    backgroundColor: colors.black,
    borderBottomColor: colors.white,
    zIndex: undefined,
    elevation: undefined,
  },
  left: { ...styles.left, borderRightColor: colors.white },
  right: { ...styles.right, borderLeftColor: colors.white },
})
