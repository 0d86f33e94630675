import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import {
  BORDER_WIDTH,
  FONT_FAMILY,
  FONT_SIZE,
  ICON_SIZE,
  LINE_HEIGHT,
  SPACING,
} from '@/presentation/theme/layoutTokens'

interface UnreadBadgeProps {
  count: number
  isLarge: boolean
}

/** How many notifications wait, on the corner of the bell. The bell's label says it aloud. */
export function UnreadBadge({ count, isLarge }: UnreadBadgeProps) {
  if (count <= 0) return null
  return (
    <View pointerEvents="none" aria-hidden style={[styles.badge, isLarge && styles.badgeLarge]}>
      <Text allowFontScaling={false} style={[styles.text, isLarge && styles.textLarge]}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  )
}

const LARGE = ICON_SIZE.sm + SPACING.xxs

const styles = StyleSheet.create({
  // At the bell's upper right, growing away from it. The button around the bell is as wide as the bar has room for.
  badge: {
    position: 'absolute',
    top: 7,
    left: '50%',
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
    borderWidth: BORDER_WIDTH.medium,
    borderColor: colors.white,
    borderRadius: 10,
    backgroundColor: colors.azulTrevandal,
  },
  badgeLarge: { top: 8, minWidth: LARGE, height: LARGE, borderRadius: 11 },
  text: {
    color: colors.white,
    fontFamily: FONT_FAMILY.bold,
    fontSize: FONT_SIZE.xxs,
    lineHeight: LINE_HEIGHT.caption,
  },
  textLarge: { fontSize: FONT_SIZE.caption, lineHeight: FONT_SIZE.sm },
})
