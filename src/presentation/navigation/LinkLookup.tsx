import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

/** Most starts have no link, and know it before anybody would see this. */
const QUIET_MS = 500

/** Stands in for the app while the phone looks for the link that started it. */
export function LinkLookup() {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), QUIET_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.screen}>{isLong && <ActivityIndicator size="large" />}</View>
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
