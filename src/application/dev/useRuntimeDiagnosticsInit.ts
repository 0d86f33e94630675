import { useEffect, useRef } from 'react'

/** Runs the monitors while the caller is mounted, once: whoever stops them by `enabled` does so for good. */
export function useRuntimeDiagnosticsInit(enabled = true) {
  const hasStarted = useRef(false)
  useEffect(() => {
    if (!enabled || hasStarted.current) return
    hasStarted.current = true
    let stop: (() => void) | undefined
    let isWanted = true
    // The monitors are no part of an ordinary start.
    void import('@/infrastructure/services/diagnostics/runtimeSession').then(({ startRuntimeDiagnostics }) => {
      if (isWanted) stop = startRuntimeDiagnostics()
    })
    return () => {
      isWanted = false
      stop?.()
    }
  }, [enabled])
}
