import { Component, type ErrorInfo, type PropsWithChildren } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { ErrorButton } from './ErrorActions'

type Props = PropsWithChildren<{ screenName: string; onError?: (error: Error, screenName: string) => void }>

/** The short form that some screens put around their own content: a message and a retry, without a limit. */
export class ScreenErrorBoundary extends Component<Props, { error: unknown; hasError: boolean }> {
  state = { error: null, hasError: false }

  static getDerivedStateFromError(error: unknown) {
    return { error, hasError: true }
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    const { screenName, onError } = this.props
    console.error(`[ScreenErrorBoundary:${screenName}] Error caught:`, {
      message: error.message,
      screenName,
      componentStack,
    })
    onError?.(error, screenName)
  }

  private retry = () => this.setState({ error: null, hasError: false })

  render() {
    if (!this.state.hasError || !isFeatureEnabled('ENABLE_SCREEN_ERROR_BOUNDARIES')) return this.props.children
    return (
      <View style={styles.screen}>
        <Text accessibilityRole="header" style={styles.title}>
          Error cargando el contenido
        </Text>
        <Text style={styles.message}>Algo salió mal en esta pantalla</Text>
        <ErrorButton label="Intentar de nuevo" onPress={this.retry} color={colors.primary} />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.primary, marginBottom: 8 },
  message: { fontSize: 16, color: colors.textSecondary, textAlign: 'center', marginBottom: 20 },
})
