import { StyleSheet, Text, View } from 'react-native'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'
import { useLook } from '@/presentation/theme/look'

/** How many notifications wait, beside a title. */
export function UnreadPill({ count }: { count: number }) {
  const { accent, ground } = useLook()
  if (count === 0) return null
  return (
    <View style={[styles.pill, { backgroundColor: accent }]}>
      <Text aria-label={`${count} sin leer`} style={[styles.count, { color: ground }]}>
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
  count: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption },
})
