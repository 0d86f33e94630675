import { Children, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { NO_SYNC_STATUS, useBackgroundSync, type SyncStatus } from '@/application/dev/useBackgroundSync'
import { selectFontSizeMultiplier, useFontSizeStore } from '@/application/nota/useFontSizeStore'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { PullToRefresh } from '@/presentation/components/PullToRefresh'
import { ScreenErrorBoundary } from '@/presentation/navigation/ScreenErrorBoundary'
import { colors } from '@/presentation/theme/colors'
import { BORDER_WIDTH, FONT_FAMILY, FONT_SIZE, RADIUS, SPACING } from '@/presentation/theme/layoutTokens'
import { errorText } from '@/shared/utils/errorText'
import { ErrorBoundaryTester } from './ErrorBoundaryTester'

const RELOAD_MS = 30_000
const SHOWN_FAILURES = 5

export function formatRelativeTime(time: number | null) {
  if (!time) return 'Nunca'
  const minutes = Math.floor((Date.now() - time) / 60_000)
  if (minutes < 1) return 'Hace un momento'
  if (minutes < 60) return `Hace ${minutes} minutos`
  if (minutes < 1440) return `Hace ${Math.floor(minutes / 60)} horas`
  return new Date(time).toLocaleDateString()
}

function describe({ isRunning, failures, pendingCount }: SyncStatus) {
  const color = failures.length ? colors.danger : pendingCount ? colors.warning : colors.success
  if (isRunning) return { color, title: 'Sincronizando...' }
  return { color, title: failures.length ? 'Con errores' : pendingCount ? 'Pendiente' : 'Actualizado' }
}

/** Shows a developer what the background work has done, and runs it by hand. The app registers no route for it. */
export default function SyncCenterScreen() {
  const { isEnabled, getSyncStatus, getBackgroundFetchStatus, triggerManualSync, clearSyncQueue } = useBackgroundSync()
  const { openPromptNow } = useModalManager()
  const multiplier = useFontSizeStore(selectFontSizeMultiplier)
  const [status, setStatus] = useState(NO_SYNC_STATUS)
  const [background, setBackground] = useState<Partial<Awaited<ReturnType<typeof getBackgroundFetchStatus>>>>({})
  const [isSyncing, setIsSyncing] = useState(false)
  const styles = createStyles(multiplier)
  const { color, title } = describe(status)
  const { failures, pendingCount } = status

  const load = () =>
    Promise.all([getSyncStatus(), getBackgroundFetchStatus()]).then(
      ([sync, fetch]) => {
        setStatus(sync)
        setBackground(fetch)
      },
      (error: unknown) => console.error('Failed to load sync status:', error),
    )
  const reload = useEffectEvent(() => void load())
  useEffect(() => {
    const first = setTimeout(() => reload())
    const timer = setInterval(() => reload(), RELOAD_MS)
    return () => {
      clearTimeout(first)
      clearInterval(timer)
    }
  }, [])

  const sync = async () => {
    setIsSyncing(true)
    await triggerManualSync().then(
      (hadWork) => {
        openPromptNow({ type: hadWork ? 'sync.manualSuccess' : 'sync.manualEmpty' })
        return load()
      },
      (error: unknown) => {
        console.error('Manual sync failed:', error)
        openPromptNow({ type: 'sync.manualError', context: { errorMessage: errorText(error) } })
      },
    )
    setIsSyncing(false)
  }
  const confirmClear = async () => {
    try {
      await clearSyncQueue()
      await load()
      openPromptNow({ type: 'sync.clearSuccess' })
    } catch (error) {
      console.error('Failed to clear sync queue:', error)
      openPromptNow({ type: 'sync.clearError', context: { errorMessage: errorText(error) } })
    }
  }

  const card = (heading: string, ...content: ReactNode[]) => (
    <View style={styles.card}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      {Children.toArray(content)}
    </View>
  )
  const row = (label: string, value: string) => (
    <View key={label} style={styles.row}>
      <Text style={styles.text}>{label}</Text>
      <Text style={styles.strong}>{value}</Text>
    </View>
  )

  if (!isEnabled) {
    return (
      <View style={[styles.screen, styles.content]}>
        <Text style={styles.title}>Background Sync Deshabilitado</Text>
        <Text style={styles.text}>La sincronización en segundo plano está deshabilitada en la configuración.</Text>
        <Text style={{ fontFamily: 'monospace' }}>Feature Flag: ENABLE_BACKGROUND_SYNC = {String(isEnabled)}</Text>
      </View>
    )
  }
  return (
    <ScreenErrorBoundary screenName="SyncCenterScreen">
      <ErrorBoundaryTester screenName="SyncCenterScreen" position="top-right" />
      <ScrollView
        style={styles.screen}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh onRefresh={load} />}
      >
        <Text role="heading" style={styles.title}>
          Centro de Sincronización
        </Text>
        <Text style={styles.text}>Gestiona el estado de sincronización offline</Text>

        <View style={styles.card}>
          <View style={styles.state}>
            <View style={[styles.dot, { backgroundColor: color }]} />
            <Text style={styles.heading}>{title}</Text>
          </View>
          <Text style={styles.text}>Última sincronización: {formatRelativeTime(status.lastSync)}</Text>
          {row('Pendientes', String(pendingCount))}
          {row('Fallos', String(failures.length))}
          {row('Registrado', background.isRegistered ? '✓' : '✗')}
        </View>

        {card(
          'Acciones',
          <Pressable
            role="button"
            aria-label="Sincronizar Ahora"
            disabled={isSyncing}
            onPress={() => void sync()}
            style={styles.button}
          >
            {isSyncing ? (
              <ActivityIndicator size="small" color={colors.white} />
            ) : (
              <Text style={styles.buttonText}>Sincronizar Ahora</Text>
            )}
          </Pressable>,
          <Pressable
            role="button"
            disabled={!pendingCount}
            onPress={() => openPromptNow({ type: 'sync.clearConfirm', handlers: { confirmClear } })}
            style={[styles.button, styles.secondary, !pendingCount && { opacity: 0.5 }]}
          >
            <Text style={styles.secondaryText}>Limpiar Cola</Text>
          </Pressable>,
        )}

        {card(
          'Estado del Sistema',
          row('Estado BackgroundFetch:', background.status ?? 'Unknown'),
          row('Tarea Registrada:', background.isRegistered ? 'Sí' : 'No'),
          row('Feature Flag:', background.isEnabled ? 'Habilitado' : 'Deshabilitado'),
        )}

        {pendingCount > 0 &&
          card(
            `Mutaciones Pendientes (${pendingCount})`,
            [...new Set(failures.map(({ type }) => type))].map((type) =>
              row(type, String(failures.filter((failure) => failure.type === type).length)),
            ),
          )}
        {failures.length > 0 &&
          card(
            `Mutaciones Fallidas (${failures.length})`,
            failures.slice(0, SHOWN_FAILURES).map(({ id, type, timestamp, retryCount, maxRetries }) => (
              <View key={id} style={styles.row}>
                <Text style={styles.text}>{`${type} · ${formatRelativeTime(timestamp)}`}</Text>
                <Text style={styles.danger}>{`${retryCount}/${maxRetries}`}</Text>
              </View>
            )),
            failures.length > SHOWN_FAILURES && (
              <Text style={styles.text}>{`+${failures.length - SHOWN_FAILURES} más...`}</Text>
            ),
          )}
      </ScrollView>
    </ScreenErrorBoundary>
  )
}

function createStyles(multiplier: number) {
  const text = { fontFamily: FONT_FAMILY.regular, fontSize: FONT_SIZE.md * multiplier, color: colors.textSecondary }
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    content: { padding: SPACING.lg, gap: SPACING.md },
    title: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.xxl * multiplier, color: colors.textPrimary },
    heading: { fontFamily: FONT_FAMILY.bold, fontSize: FONT_SIZE.lg * multiplier, color: colors.textPrimary },
    text,
    strong: { ...text, fontFamily: FONT_FAMILY.medium, color: colors.textPrimary },
    danger: { ...text, color: colors.danger },
    card: { gap: SPACING.sm, padding: SPACING.lg, borderRadius: RADIUS.lg, backgroundColor: colors.white },
    state: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
    dot: { width: 12, height: 12, borderRadius: 6 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.md },
    button: {
      minHeight: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: RADIUS.lg,
      backgroundColor: colors.azulTrevandal,
    },
    buttonText: { ...text, fontFamily: FONT_FAMILY.medium, color: colors.white },
    secondary: { backgroundColor: colors.gris05, borderWidth: BORDER_WIDTH.thin, borderColor: colors.gris20 },
    secondaryText: { ...text, fontFamily: FONT_FAMILY.medium, color: colors.textPrimary },
  })
}
