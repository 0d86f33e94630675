import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useVerMasModal } from '@/application/layout/useVerMasModal'
import { moveTo } from '@/infrastructure/services/navigation/moveTo'
import type { NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { useSetNavbarBottomHeight } from '@/presentation/layout/NavbarBottomHeightProvider'
import { useCurrentRouteName } from '@/presentation/navigation/useCurrentRoute'
import { useLook } from '@/presentation/theme/look'
import { BORDER_WIDTH, getNavbarBottomHeight, SHADOWS } from '@/presentation/theme/layoutTokens'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { addressOf } from '../addressOf'
import { NAVBAR_BOTTOM_ITEMS, VER_MAS_ITEM } from './navbarBottomItems'
import { NavbarBottomButton } from './NavbarBottomButton'

/** The bar at the foot of the app. What it stands in may want to know of every press. */
export function NavbarBottom({ onPress }: { onPress?: () => void }) {
  const { height } = useWindowDimensions()
  // The bar's colour goes on below the phone's own gesture line.
  const { bottom } = useSafeAreaInsets()
  const look = useLook()
  const navigation = useNavigation<NavigationHandle>()
  const currentRoute = useCurrentRouteName()
  const { isOpen, open } = useVerMasModal()
  const reportHeight = useHeightReport()
  const verMasButton = useRef<View>(null)

  // Who closes the sheet by keyboard goes on from the button that opened it.
  useEffect(() => {
    const button = verMasButton.current
    if (isOpen) return () => button?.focus()
  }, [isOpen])

  return (
    <View
      role="navigation"
      aria-label="Navegación principal"
      onLayout={({ nativeEvent }) => reportHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        { backgroundColor: look.ground, borderTopColor: look.line },
        { minHeight: getNavbarBottomHeight(height) + bottom, paddingBottom: bottom },
      ]}
    >
      {NAVBAR_BOTTOM_ITEMS.map((item) => {
        const selected = item.screenName === currentRoute
        return (
          <NavbarBottomButton
            key={item.screenName}
            item={item}
            look={look}
            href={addressOf(item.screenName)}
            selected={selected}
            onPress={() => {
              onPress?.()
              if (!selected) moveTo(navigation, item.screenName)
            }}
          />
        )
      })}
      <NavbarBottomButton
        ref={verMasButton}
        item={VER_MAS_ITEM}
        look={look}
        aria-expanded={isOpen}
        onPress={() => {
          onPress?.()
          open()
        }}
      />
    </View>
  )
}

/** Tells the screens how high the bar is, once per burst of layout passes and when nothing else waits. */
function useHeightReport() {
  const setNavbarBottomHeight = useSetNavbarBottomHeight()
  const [height, setHeight] = useState(0)

  useEffect(() => {
    if (!height) return
    let task: { cancel: () => void } | undefined
    const timer = setTimeout(() => {
      task = scheduleIdleTask(() => setNavbarBottomHeight(height), { timeout: 300 })
    }, 100)
    return () => {
      clearTimeout(timer)
      task?.cancel()
    }
  }, [height, setNavbarBottomHeight])

  return setHeight
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: BORDER_WIDTH.hairline, ...SHADOWS.bottomBar },
})
