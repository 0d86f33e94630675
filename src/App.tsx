import { useEffect } from 'react'
import { useRuntimeDiagnosticsInit } from '@/application/dev/useRuntimeDiagnosticsInit'
import { NotificationProvider } from '@/application/notificaciones/NotificationProvider'
import { AppContent } from '@/presentation/AppContent'
import { AppErrorBoundary } from '@/presentation/navigation/AppErrorBoundary'
import { featureFlags } from '@/shared/config/featureFlags'
import { startUp } from './startUp'

/** The root: the boundary that keeps the app from ending, then the app. */
export function App() {
  useEffect(startUp, [])
  useRuntimeDiagnosticsInit(featureFlags.ENABLE_RUNTIME_DIAGNOSTICS)
  return (
    <NotificationProvider>
      {featureFlags.ENABLE_ERROR_BOUNDARIES ? (
        <AppErrorBoundary>
          <AppContent />
        </AppErrorBoundary>
      ) : (
        <AppContent />
      )}
    </NotificationProvider>
  )
}
