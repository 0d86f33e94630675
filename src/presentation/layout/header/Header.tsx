import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useActiveSectionActions } from '@/application/layout/ActiveSectionProvider'
import { useNotificationInboxStore } from '@/application/notificaciones/useNotificationInboxStore'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { IconButton } from '@/presentation/atoms/IconButton'
import { Logo } from '@/presentation/atoms/Logo'
import { BellIcon } from '@/presentation/icons/BellIcon'
import { Logo as Wordmark } from '@/presentation/icons/Logo'
import { MenuIcon } from '@/presentation/icons/MenuIcon'
import { SearchIcon } from '@/presentation/icons/SearchIcon'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { isTablet } from '@/presentation/theme/breakpoints'
import { useLook } from '@/presentation/theme/look'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { sheets } from './headerStyles'
import { UnreadBadge } from './UnreadBadge'

const load = () => import('@/presentation/notificaciones/NotificationModal').then((unit) => unit.NotificationModal)
const NotificationModal = overlayOnDemand(load)

/** The bar at the top of most screens. */
export function Header() {
  const { width } = useWindowDimensions()
  const navigation = useNavigation<NavigationHandle>()
  const { forceScrollToTop } = useActiveSectionActions()
  const toggleSidebar = useSidebarStore((state) => state.toggle)
  const unreadCount = useNotificationInboxStore((state) => state.unreadCount)

  const [isBellOpen, setIsBellOpen] = useState(false)

  // So that the first tap finds the list there.
  useEffect(() => {
    const task = scheduleIdleTask(() => void load().catch(() => {}), { timeout: 5000 })
    return task.cancel
  }, [])

  const look = useLook()
  const styles = sheets.in(look)

  const goHome = () => {
    forceScrollToTop()
    handleNavigate('Home', navigation)
  }

  return (
    <View role="banner" style={styles.bar}>
      <View style={styles.left}>
        <IconButton
          icon={MenuIcon}
          iconColor={look.text}
          accessibilityLabel="Abrir menú"
          onPress={toggleSidebar}
          style={styles.button}
        />
      </View>
      <View style={styles.centre}>
        <Logo
          source={Wordmark}
          color={look.label}
          accessibilityLabel="El Trevandal, ir al inicio"
          onPress={goHome}
          style={styles.logo}
        />
      </View>
      <View style={styles.right}>
        <View style={styles.bell}>
          <IconButton
            icon={BellIcon}
            iconColor={look.text}
            accessibilityLabel={unreadCount ? `Notificaciones, ${unreadCount} sin leer` : 'Notificaciones'}
            onPress={() => setIsBellOpen(true)}
            style={styles.button}
          />
          <UnreadBadge count={unreadCount} isLarge={isTablet(width)} />
          <NotificationModal visible={isBellOpen} onClose={() => setIsBellOpen(false)} />
        </View>
        <IconButton
          icon={SearchIcon}
          iconColor={look.text}
          accessibilityLabel="Buscar"
          onPress={() => handleNavigate('SearchScreen', navigation)}
          style={styles.button}
        />
      </View>
    </View>
  )
}
