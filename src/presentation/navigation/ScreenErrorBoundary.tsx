import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { colors } from '@/presentation/theme/colors'
import { isFeatureEnabled } from '@/shared/config/featureFlags'
import { log } from '@/shared/lib/log'
import { ErrorButton, ErrorHints } from './ErrorActions'

const MAX_RETRIES = 3

type Props = PropsWithChildren<{
  screenName: string
  onError?: (error: Error, info: ErrorInfo, screenName: string) => void
  onRetry?: () => void
  onGoHome?: () => void
  fallback?: (error: Error, retry: () => void, leave: () => void) => ReactNode
}>

interface State {
  error: Error | null
  /** Names one attempt to draw the screen, in the log. */
  errorId: string
  retryCount: number
}

/** Keeps a failure inside one screen: the bars and every other screen go on working. */
export class ScreenErrorBoundary extends Component<Props, State> {
  state: State = { error: null, errorId: newErrorId(this.props.screenName), retryCount: 0 }

  static getDerivedStateFromError(error: unknown): Partial<State> {
    return { error: error instanceof Error ? error : new Error(String(error)) }
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    const { screenName, onError } = this.props
    const { errorId, retryCount } = this.state
    const { componentStack } = info
    log.error(`🚨 [ScreenErrorBoundary:${screenName}] Screen error caught:`, {
      screenName,
      error: error.message,
      stack: error.stack,
      componentStack,
      errorId,
      retryCount,
    })
    onError?.(error, info, screenName)
    console.error(`[ScreenErrorBoundary:${screenName}] Error reported:`, {
      message: error.message,
      screenName,
      errorId,
      componentStack,
    })
  }

  private drawAgain = (retryCount: number) =>
    this.setState({ error: null, errorId: newErrorId(this.props.screenName), retryCount })

  private retry = () => {
    const retryCount = this.state.retryCount + 1
    log.debug(`[ScreenErrorBoundary:${this.props.screenName}] Retry attempt ${retryCount}/${MAX_RETRIES}`)
    this.drawAgain(retryCount)
    this.props.onRetry?.()
  }

  private leave = () => {
    log.debug(`[ScreenErrorBoundary:${this.props.screenName}] Going home from error state`)
    if (this.props.onGoHome) this.props.onGoHome()
    else this.drawAgain(0)
  }

  render() {
    const { children, fallback, onGoHome } = this.props
    const { error, retryCount } = this.state
    if (!error || !isFeatureEnabled('ENABLE_SCREEN_ERROR_BOUNDARIES')) return children
    if (fallback) return fallback(error, this.retry, this.leave)
    return (
      <SafeAreaView style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            Error cargando el contenido
          </Text>
          <Text style={styles.subtitle}>
            Ocurrió un problema al cargar esta pantalla, pero el resto de la aplicación sigue funcionando.
          </Text>
          {retryCount < MAX_RETRIES && (
            <ErrorButton label="Intentar de nuevo" onPress={this.retry} color={colors.primary} />
          )}
          <ErrorButton
            label={onGoHome ? 'Ir a inicio' : 'Reiniciar pantalla'}
            onPress={this.leave}
            color={colors.primary}
            outlined
          />
          <View style={styles.hints}>
            <ErrorHints
              heading="Puedes intentar:"
              hints={[
                'Usar el menú de navegación para ir a otra sección',
                'Volver a la página anterior',
                'Verificar tu conexión a internet',
              ]}
            />
          </View>
        </ScrollView>
      </SafeAreaView>
    )
  }
}

const newErrorId = (screenName: string) => `${screenName}_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.primary, textAlign: 'center', marginBottom: 8 },
  subtitle: { fontSize: 16, lineHeight: 22, color: colors.textSecondary, textAlign: 'center', marginBottom: 24 },
  hints: { marginTop: 20, padding: 16, borderRadius: 8, backgroundColor: colors.light, alignSelf: 'stretch' },
})
