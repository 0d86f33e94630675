import { useEffect, useState } from 'react'
import { createSnapshot, type DiagnosticsSnapshot } from '@/infrastructure/services/diagnostics/runtimeSession'

/** What the diagnostics hold, again and again while the caller is shown. It starts none of them. */
export function useRuntimeDiagnostics(intervalMs = 5000): DiagnosticsSnapshot {
  const [snapshot, setSnapshot] = useState(createSnapshot)
  useEffect(() => {
    const timer = setInterval(() => setSnapshot(createSnapshot()), intervalMs)
    return () => clearInterval(timer)
  }, [intervalMs])
  return snapshot
}
