import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { FONT_FAMILY, FONT_SIZE, LINE_HEIGHT, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'

interface FlipbookMessageProps {
  text: string
  kind: 'loading' | 'empty' | 'error'
  onRetry?: () => void
  children?: ReactNode
}

/** Stands in place of the pages. */
export function FlipbookMessage({ text, kind, onRetry, children }: FlipbookMessageProps) {
  const isError = kind === 'error'
  return (
    <View style={styles.screen}>
      {kind === 'loading' && <ActivityIndicator size="large" color={colors.azulTrevandal} />}
      <Text
        accessibilityRole={isError ? 'alert' : undefined}
        accessibilityLiveRegion="polite"
        style={[styles.text, isError && { color: colors.danger }]}
      >
        {text}
      </Text>
      {onRetry && (
        <TouchableOpacity accessibilityRole="button" onPress={onRetry} style={styles.button}>
          <Text style={styles.label}>Reintentar</Text>
        </TouchableOpacity>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    padding: SPACING.lg,
    backgroundColor: colors.azulLoading,
  },
  text: {
    fontFamily: FONT_FAMILY.medium,
    fontSize: FONT_SIZE.md,
    lineHeight: LINE_HEIGHT.heading,
    color: colors.azulTrevandal,
    textAlign: 'center',
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xl,
    borderRadius: RADIUS.lg,
    backgroundColor: colors.azulTrevandal,
  },
  label: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.md, color: colors.white },
})
