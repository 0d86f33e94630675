import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

export function TermsAccordion({ terms }: { terms: string[] }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label="Términos y condiciones"
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text style={styles.title}>Términos y condiciones</Text>
        <Text aria-hidden style={styles.title}>
          {isOpen ? '∧' : '∨'}
        </Text>
      </Pressable>
      {isOpen && (
        <View style={styles.terms}>
          {terms.map((term, i) => (
            <Text key={i} style={styles.term}>
              • {term}
            </Text>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.lg, backgroundColor: colors.white },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.md,
  },
  title: { color: colors.negroSuave, fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md },
  terms: { gap: SPACING.xs, paddingHorizontal: SPACING.md, paddingBottom: SPACING.md },
  term: {
    color: colors.gris60,
    fontFamily: FONT_FAMILY.regular,
    fontSize: FONT_SIZE.sm,
    lineHeight: LINE_HEIGHT.normal,
  },
})
