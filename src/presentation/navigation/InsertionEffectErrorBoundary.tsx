import { Component, type ErrorInfo, type PropsWithChildren } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colors } from '@/presentation/theme/colors'

const HOOK = 'useInsertionEffect'

/** Recognises a failure of the toolkit's style-inserting phase; any other failure goes on to the boundary above. */
export class InsertionEffectErrorBoundary extends Component<
  PropsWithChildren,
  { error: Error | null; passOn: boolean }
> {
  state = { error: null as Error | null, passOn: false }

  static getDerivedStateFromError(error: Error) {
    const isOurs = String(error?.message).includes(HOOK)
    if (isOurs) console.error(`[${HOOK}] Detectado:`, error)
    return { error, passOn: !isOurs }
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    if (this.state.passOn) return
    console.error(`[${HOOK}] Stack completo:`, { error: error.message, stack: error.stack, componentStack })
  }

  render() {
    const { error, passOn } = this.state
    if (error && passOn) throw error
    if (!error) return this.props.children
    return (
      <View style={styles.screen}>
        <Text style={styles.title}>Error de {HOOK} detectado</Text>
        <Text style={styles.message}>{error.message || 'Error desconocido'}</Text>
        <Text style={styles.hint}>Revisa la consola para más detalles del stack trace.</Text>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, backgroundColor: colors.light },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.dangerAlt, textAlign: 'center', marginBottom: 10 },
  message: { fontSize: 14, color: colors.gris55, textAlign: 'center', marginBottom: 10 },
  hint: { fontSize: 12, color: colors.textPlaceholder, textAlign: 'center' },
})
