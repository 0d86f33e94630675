import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { links } from '@/platform/openUrl'
import { colors } from '@/presentation/theme/colors'
import { log } from '@/shared/lib/log'
import { ErrorButton, ErrorHints } from './ErrorActions'

const MAX_RETRIES = 3

type Props = PropsWithChildren<{ fallback?: (error: Error, info: ErrorInfo, retry: () => void) => ReactNode }>

interface State {
  error: Error | null
  errorInfo: ErrorInfo | null
  errorId: string
  retryCount: number
}

/** Takes what no screen's boundary took, and offers to build the whole app again. */
export class AppErrorBoundary extends Component<Props, State> {
  state: State = { error: null, errorInfo: null, errorId: '', retryCount: 0 }

  static getDerivedStateFromError(error: unknown): Partial<State> {
    return {
      error: error instanceof Error ? error : new Error(String(error)),
      errorId: `err_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`,
    }
  }

  componentDidCatch(error: Error, errorInfo: ErrorInfo) {
    const { errorId, retryCount } = this.state
    log.error('🚨 [AppErrorBoundary] Uncaught error:', {
      error: error.message,
      stack: error.stack,
      componentStack: errorInfo.componentStack,
      errorId,
      retryCount,
    })
    this.setState({ errorInfo })
    console.error('Error reported to monitoring service:', { message: error.message, errorId })
  }

  private buildAgain = (retryCount: number) => this.setState({ error: null, errorInfo: null, retryCount })

  private handleRetry = () => {
    const retryCount = this.state.retryCount + 1
    log.debug(`[AppErrorBoundary] Retry attempt ${retryCount}/${MAX_RETRIES}`)
    this.buildAgain(retryCount)
  }

  private handleGoHome = () => {
    log.debug('[AppErrorBoundary] Going home - resetting app state')
    // The place that it leads to may be what failed.
    links.forgetInitialUrl()
    this.buildAgain(0)
  }

  render() {
    const { error, errorInfo } = this.state
    if (!error) return this.props.children
    if (this.props.fallback && errorInfo) return this.props.fallback(error, errorInfo, this.handleRetry)
    return this.renderFallbackUI()
  }

  private renderFallbackUI() {
    return (
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          ¡Oops! Algo salió mal
        </Text>
        <Text style={styles.subtitle}>Ocurrió un error inesperado, pero estamos trabajando para solucionarlo</Text>
        {this.state.retryCount < MAX_RETRIES && (
          <ErrorButton label="Intentar de nuevo" onPress={this.handleRetry} color={colors.azulTrevandal} />
        )}
        <ErrorButton label="Ir a inicio" onPress={this.handleGoHome} color={colors.azulTrevandal} outlined />
        <View style={styles.hints}>
          <ErrorHints
            heading="Si el problema persiste, intenta:"
            hints={['Cerrar y abrir la aplicación', 'Verificar tu conexión a internet', 'Actualizar la aplicación']}
          />
        </View>
      </ScrollView>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 24, fontWeight: 'bold', color: colors.textPrimary, textAlign: 'center', marginBottom: 8 },
  subtitle: { fontSize: 16, lineHeight: 22, color: colors.textSecondary, textAlign: 'center', marginBottom: 32 },
  hints: { marginTop: 20, paddingTop: 20, borderTopWidth: 1, borderTopColor: colors.border, alignSelf: 'stretch' },
})
