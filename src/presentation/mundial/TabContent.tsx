import type { ComponentProps } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { ScreenContent } from '@/presentation/components/ScreenContent'
import { colors } from '@/presentation/theme/colors'
import { SPACING } from '@/presentation/theme/layoutTokens'

/** The state of one tab of the hub, whose bars stay in place while it loads. */
export function TabContent({ loading, children, ...props }: ComponentProps<typeof ScreenContent>) {
  if (loading && !children) {
    return <ActivityIndicator size="large" color={colors.azulTrevandal} aria-label="Cargando" style={styles.spinner} />
  }
  return (
    <ScreenContent loading={loading} staleBanner={false} {...props}>
      {children}
    </ScreenContent>
  )
}

const styles = StyleSheet.create({ spinner: { margin: SPACING.xxl } })
