interface EngineMemory {
  usedJSHeapSize?: number
  totalJSHeapSize?: number
}

const engine = globalThis as {
  HermesInternal?: { getInstrumentedStats?: () => Record<string, number> }
  performance?: { memory?: EngineMemory }
}

/** What the script engine says of its memory, in bytes; null where it says nothing. */
export function readHeap(): { used: number | null; total: number | null } {
  try {
    const stats = engine.HermesInternal?.getInstrumentedStats?.()
    if (stats?.js_allocatedBytes !== undefined) {
      return { used: stats.js_allocatedBytes, total: stats.js_heapSize ?? null }
    }
  } catch {
    // The browser's figures are left to try.
  }
  const memory = engine.performance?.memory
  return { used: memory?.usedJSHeapSize ?? null, total: memory?.totalJSHeapSize ?? null }
}
