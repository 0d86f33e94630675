import { Pressable, StyleSheet, View } from 'react-native'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { SvgIconoTrevandal } from '@/presentation/icons/SvgIconoTrevandal'
import { useGoBack } from '@/presentation/navigation/useGoBack'
import { colors } from '@/presentation/theme/colors'
import { ICON_SIZE } from '@/presentation/theme/layoutTokens'

/** The bar over the login and what belongs to it: the way back and the newspaper's mark. */
export function HeaderSimplificado({ onBack }: { onBack?: () => void }) {
  const goBack = useGoBack()
  return (
    <View role="banner" style={styles.bar}>
      <Pressable
        role="button"
        aria-label="Regresar"
        accessibilityHint="Toca para regresar"
        onPress={onBack ?? goBack}
        style={({ pressed }) => [styles.side, pressed && styles.pressed]}
      >
        <View aria-hidden>
          <BackArrowIcon width={ICON_SIZE.sm} height={ICON_SIZE.sm} color={colors.azulTrevandal} />
        </View>
      </Pressable>
      <View accessible role="img" aria-label="Logo de El Trevandal">
        <SvgIconoTrevandal width={ICON_SIZE.xxl} height={ICON_SIZE.xxl} color={colors.azulTrevandal} />
      </View>
      <View style={styles.side} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: '2%',
    paddingVertical: 5,
    backgroundColor: colors.white,
  },
  // As wide on the right as on the left, so that the mark stands in the middle.
  side: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
})
