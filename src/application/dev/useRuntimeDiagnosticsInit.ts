import { useEffect, useRef } from 'react'

/** They are no part of an ordinary start. */
const loadMonitors = () => import('@/infrastructure/services/diagnostics/runtimeSession')

/** Runs the monitors while the caller is mounted, once: whoever stops them by `enabled` does so for good. */
export function useRuntimeDiagnosticsInit(enabled = true) {
  const hasStarted = useRef(false)
  useEffect(() => {
    if (!enabled || hasStarted.current) return
    hasStarted.current = true
    let stop: (() => void) | undefined
    let isWanted = true
    void loadMonitors().then(({ startRuntimeDiagnostics }) => {
      if (isWanted) stop = startRuntimeDiagnostics()
    })
    return () => {
      isWanted = false
      stop?.()
    }
  }, [enabled])
}
