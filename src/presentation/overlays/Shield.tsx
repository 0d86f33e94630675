import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** As long as the second tap of a double tap may take. */
const SECOND_TAP_MS = 300

/** Keeps a tap that closes a layer, or the second of two, from what lay below it. */
export function Shield({ open }: { open: string[] }) {
  const [last, setLast] = useState<string>()
  const hasClosed = last !== undefined && !open.includes(last)
  if (!hasClosed && last !== open.at(-1)) setLast(open.at(-1))

  useEffect(() => {
    if (!hasClosed) return
    const timer = setTimeout(() => setLast(undefined), SECOND_TAP_MS)
    return () => clearTimeout(timer)
  }, [hasClosed])
  // The phone draws no empty view that may collapse.
  return hasClosed && <View collapsable={false} style={StyleSheet.absoluteFill} />
}
