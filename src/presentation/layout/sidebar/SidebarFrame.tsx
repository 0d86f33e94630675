import { startTransition, useEffect, useState, type PropsWithChildren } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { isOnSidewaysScroller } from '@/platform/scroll'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { useLayoutPreset } from '../LayoutPresetProvider'

const Sidebar = overlayOnDemand(() => import('./Sidebar').then((unit) => unit.Sidebar))

/** A swipe that begins this near to the left edge pulls the sidebar in. */
const EDGE = 40

let isFromEdge = false

const edgeSwipe = PanResponder.create({
  onStartShouldSetPanResponderCapture(event) {
    isFromEdge = event.nativeEvent.pageX < EDGE && !isOnSidewaysScroller(event)
    return false
  },
  onMoveShouldSetPanResponder: (_event, { dx, dy }) => isFromEdge && dx > 10 && dx > Math.abs(dy),
  // What scrolls sideways may still take the drag over.
  onShouldBlockNativeResponder: () => false,
  onPanResponderRelease: (_event, { dx }) => {
    if (dx > 50) useSidebarStore.getState().open()
  },
})

/** Holds the frame's bars and screens, and the sidebar that slides over all of them. */
export function SidebarFrame({ children }: PropsWithChildren) {
  const { preset } = useLayoutPreset()
  const isShown = useSidebarStore((state) => state.isShown)
  const [isDue, setIsDue] = useState(false)

  // Drawn out of sight once the front page has settled and nobody scrolls, so that the first tap finds it there.
  useEffect(() => {
    const task = scheduleIdleTask(() => startTransition(() => setIsDue(true)), { timeout: 30_000 })
    return task.cancel
  }, [])

  return (
    <>
      <View style={styles.frame} {...(preset.topBar === 'headerbar' && edgeSwipe.panHandlers)}>
        {children}
      </View>
      <Sidebar visible={isDue || isShown} />
    </>
  )
}

const styles = StyleSheet.create({
  // What floats over the frame is placed from its edges, which lie within the safe area.
  frame: { flex: 1 },
})
