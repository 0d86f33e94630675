import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE } from '@/presentation/theme/layoutTokens'

/** How many notifications wait, beside a title. */
export const UnreadPill = ({ count }: { count: number }) =>
  count > 0 && (
    <View style={styles.pill}>
      <Text aria-label={`${count} sin leer`} style={styles.count}>
        {count}
      </Text>
    </View>
  )

const styles = StyleSheet.create({
  pill: {
    minWidth: 24,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: colors.azulTrevandal,
  },
  count: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.caption, color: colors.white },
})
