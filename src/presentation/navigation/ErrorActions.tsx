import type { PropsWithChildren } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { RADIUS } from '@/presentation/theme/layoutTokens'

interface ErrorButtonProps {
  label: string
  onPress: () => void
  color: string
  outlined?: boolean
}

export function ErrorButton({ label, onPress, color, outlined = false }: ErrorButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, { borderColor: color, backgroundColor: outlined ? colors.white : color }]}
    >
      <Text style={[styles.label, { color: outlined ? color : colors.white }]}>{label}</Text>
    </Pressable>
  )
}

/** What the reader can try, under a view that says something failed. */
export function ErrorHints({ heading, hints, children }: PropsWithChildren<{ heading: string; hints: string[] }>) {
  return (
    <>
      <Text style={styles.heading}>{heading}</Text>
      {hints.map((hint) => (
        <Text key={hint} style={styles.hint}>
          • {hint}
        </Text>
      ))}
      {children}
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    minWidth: 220,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 14,
    paddingHorizontal: 32,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: RADIUS.lg,
  },
  label: { fontSize: 16, fontWeight: '600' },
  heading: { fontSize: 14, fontWeight: '600', color: colors.textPrimary, marginBottom: 8 },
  hint: { fontSize: 14, color: colors.textSecondary, marginLeft: 8, marginBottom: 4 },
})
