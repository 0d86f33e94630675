import { Pressable, StyleSheet, Text, View } from 'react-native'
import { heading } from '@/presentation/components/heading'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, SPACING, UI_CHROME } from '@/presentation/theme/layoutTokens'

export function MatchBackBar({ title, onBack }: { title: string; onBack: () => void }) {
  return (
    <View style={styles.bar}>
      <Pressable role="button" aria-label="Regresar" onPress={onBack} style={styles.back}>
        <Text maxFontSizeMultiplier={1.4} style={styles.backText}>
          ← Volver
        </Text>
      </Pressable>
      <Text {...heading(1)} maxFontSizeMultiplier={1.4} style={styles.title}>
        {title}
      </Text>
      <View style={styles.balance} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACING.md,
    borderBottomWidth: BORDER_WIDTH.hairline,
    borderBottomColor: colors.borderSutil,
  },
  back: { minWidth: UI_CHROME.navBackSpacer, minHeight: 48, justifyContent: 'center' },
  backText: { color: colors.azulTrevandal, fontFamily: FONT_FAMILY.medium, fontSize: FONT_SIZE.sm },
  title: { flex: 1, color: colors.gris90, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, textAlign: 'center' },
  balance: { width: UI_CHROME.navBackSpacer },
})
