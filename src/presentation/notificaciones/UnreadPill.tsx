import { StyleSheet, Text, View } from 'react-native'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'

/** How many notifications wait, beside a title. */
export function UnreadPill({ count, isSmall = false }: { count: number; isSmall?: boolean }) {
  const { accent, ground } = useLook()
  if (count === 0) return null
  return (
    <View style={[styles.pill, isSmall && styles.smallPill, { backgroundColor: accent }]}>
      <Text aria-label={`${count} sin leer`} style={[styles.count, isSmall && styles.smallCount, { color: ground }]}>
        {count}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
  },
  smallPill: { minWidth: 20, minHeight: 20, borderRadius: 10 },
  count: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption },
  smallCount: { fontSize: FONT_SIZE.xs },
})
