import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { Animated, PanResponder, Pressable, ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNavigationStore } from '@/application/layout/useNavigationStore'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { IconButton } from '@/presentation/atoms/IconButton'
import { SearchIcon } from '@/presentation/icons/SearchIcon'
import { SvgIconoTrevandal } from '@/presentation/icons/SvgIconoTrevandal'
import { slideFrom, useReveal } from '@/presentation/components/useReveal'
import { Layer } from '@/presentation/overlays/Layer'
import { colors } from '@/presentation/theme/colors'
import { TIMING } from '@/presentation/theme/layoutTokens'
import { SocialMediaBar } from '../SocialMediaBar'
import { AccountCard } from './AccountCard'
import { createSidebarStyles } from './createSidebarStyles'
import { GroupList } from './GroupList'
import { SectionList } from './SectionList'
import { itemsOf, useSidebarMenus } from './sidebarGroups'
import { SidebarFeatureCarousel } from './SidebarFeatureCarousel'
import { SidebarStatic } from './SidebarStatic'

const PANEL_MS = 300
const GROUP_MS = 200
const CLOSE_AFTER_MOVE_MS = 150

/** Until then the panel leaves horizontal drags to what scrolls inside it. */
let swipeHeldUntil = 0
const holdSwipe = () => {
  swipeHeldUntil = Date.now() + TIMING.sidebarGestureSuppressMs
}

const swipe = PanResponder.create({
  onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
    Date.now() >= swipeHeldUntil && Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
  onPanResponderRelease: (_event, { dx }) => {
    if (dx < -50) useSidebarStore.getState().close()
    else if (dx > 50) useSidebarStore.getState().closeGroup()
  },
})

/** The menu that slides in over the whole app. It stays mounted, so that it opens at once. */
export function Sidebar() {
  const isOpen = useSidebarStore((state) => state.isOpen)
  const close = useSidebarStore((state) => state.close)
  return (
    <Layer name="menu" onClose={isOpen ? close : undefined}>
      <SidebarPanel />
    </Layer>
  )
}

function SidebarPanel() {
  const { width } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const styles = createSidebarStyles(width)
  const navigation = useNavigation<NavigationHandle>()
  const { isOpen, isShown, group, isGroupOpen, close, hide, hideGroup } = useSidebarStore()
  const panelProgress = useReveal(isOpen, PANEL_MS, hide)
  const groupProgress = useReveal(isGroupOpen, GROUP_MS, hideGroup)
  const panel = useRef<View>(null)

  // The menus arrive while the sidebar still waits out of sight.
  const menus = useSidebarMenus()
  useCloseAfterMove()

  // Menus that did not come, or have grown old since the app started, are asked for again.
  useEffect(() => {
    if (isOpen) void useNavigationStore.getState().fetchNavigation()
  }, [isOpen])

  // What had the keyboard's focus is covered now, or gone.
  useEffect(() => {
    if (isShown) panel.current?.focus()
  }, [isShown, group])

  const moveTo = (target: string) => {
    close()
    handleNavigate(target, navigation)
  }

  return (
    <View style={[styles.layer, !isShown && styles.hidden]}>
      <Animated.View style={[styles.overlay, { opacity: panelProgress }]}>
        <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.body} />
      </Animated.View>
      <View pointerEvents="none" style={[styles.bottomStrip, { height: insets.bottom }]} />
      <Animated.View
        ref={panel}
        role="dialog"
        aria-label="Menú"
        tabIndex={-1}
        {...swipe.panHandlers}
        style={[styles.panel, { paddingTop: insets.top, paddingLeft: insets.left }, slideFrom(-300, panelProgress)]}
      >
        <View style={styles.header}>
          <IconButton
            icon={SvgIconoTrevandal}
            svgProps={{ width: 34, height: 34 }}
            accessibilityLabel="Cerrar menú"
            onPress={close}
            style={styles.headerButton}
          />
          <IconButton
            icon={SearchIcon}
            iconColor={colors.black}
            accessibilityLabel="Buscar"
            onPress={() => moveTo('SearchScreen')}
            style={styles.headerButton}
          />
        </View>
        {group ? (
          <Animated.View style={[styles.body, slideFrom(100, groupProgress)]}>
            <SectionList group={group} items={itemsOf(menus, group)} styles={styles} />
          </Animated.View>
        ) : (
          <ScrollView style={styles.list} overScrollMode="never">
            <AccountCard styles={styles} />
            <GroupList styles={styles} />
            <SidebarFeatureCarousel onPressShortcut={moveTo} onInteractionStart={holdSwipe} />
          </ScrollView>
        )}
        <View style={[styles.bottom, { paddingBottom: insets.bottom }]}>
          <SocialMediaBar />
          <SidebarStatic />
        </View>
      </Animated.View>
      <View pointerEvents="none" style={[styles.topStrip, { height: insets.top }]} />
    </View>
  )
}

/** Whatever moves the reader, the new screen is what they want to see. A burst of moves closes the sidebar once. */
function useCloseAfterMove() {
  const navigation = useNavigation()
  const isOpen = useSidebarStore((state) => state.isOpen)

  useEffect(() => {
    if (!isOpen) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const stopListening = navigation.addListener('state', () => {
      clearTimeout(timer)
      timer = setTimeout(useSidebarStore.getState().close, CLOSE_AFTER_MOVE_MS)
    })
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [navigation, isOpen])
}
