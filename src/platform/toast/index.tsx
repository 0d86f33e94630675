import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { Toast } from './types'

const SHOWN_MS = 2000

let listener: ((message: string) => void) | undefined

export const toast: Toast = {
  show: (message) => listener?.(message),
}

/** Draws the toasts; mounted once, in the highest layer. */
export function ToastHost() {
  const [shown, setShown] = useState<{ message: string }>()

  useEffect(() => {
    listener = (message) => setShown({ message })
    return () => {
      listener = undefined
    }
  }, [])

  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(() => setShown(undefined), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [shown])

  // The region stays when it is empty: screen readers announce only what changes inside one they know.
  return (
    <View aria-live="polite" style={styles.region}>
      {shown && (
        <View style={styles.box}>
          <Text style={styles.text}>{shown.message}</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  region: {
    position: 'absolute',
    bottom: 120,
    left: 24,
    right: 24,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  box: { borderRadius: 20, paddingHorizontal: 20, paddingVertical: 10, backgroundColor: 'rgba(50,50,50,0.95)' },
  text: { color: '#fff', fontSize: 14, textAlign: 'center' },
})
