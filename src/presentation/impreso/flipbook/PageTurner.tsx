import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { screenReader } from '@/platform/screenReader'

interface PageTurnerProps {
  current: number
  count: number
  onTurn: (step: number) => void
}

/** For who reads by ear: says which page is open, and turns it. It lies below the pages, which speak for themselves. */
export function PageTurner({ current, count, onTurn }: PageTurnerProps) {
  const view = useRef<View>(null)
  // The edition has arrived: keys and screen reader go on from here.
  useEffect(() => {
    if (view.current) screenReader.focus(view.current)
  }, [])

  return (
    <View
      ref={view}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={`Flipbook, página ${current + 1} de ${count}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={current + 1}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onTurn(nativeEvent.actionName === 'increment' ? 1 : -1)}
      style={StyleSheet.absoluteFill}
    />
  )
}
