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
import { colors } from '@/presentation/theme/colors'
import { useLook } from '@/presentation/theme/look'
import { scheduleIdleTask } from '@/shared/utils/scheduleIdleTask'
import { kestramoStyles, styles } from './headerStyles'
import { UnreadBadge } from './UnreadBadge'

const load = () => import('@/presentation/notificaciones/NotificationModal').then((unit) => unit.NotificationModal)
const NotificationModal = overlayOnDemand(load)

/** The bar at the top of most screens, black in the premium section. */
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

  const { isDark } = useLook()
  const sheet = isDark ? kestramoStyles : styles
  const iconColor = isDark ? colors.white : colors.black

  const goHome = () => {
    forceScrollToTop()
    handleNavigate('Home', navigation)
  }

  return (
    <View role="banner" style={sheet.bar}>
      <View style={sheet.left}>
        <IconButton
          icon={MenuIcon}
          iconColor={iconColor}
          accessibilityLabel="Abrir menú"
          onPress={toggleSidebar}
          style={styles.button}
        />
      </View>
      <View style={styles.centre}>
        <Logo
          source={Wordmark}
          color={isDark ? colors.white : colors.azulTrevandal}
          accessibilityLabel="El Trevandal, ir al inicio"
          onPress={goHome}
          style={styles.logo}
        />
      </View>
      <View style={sheet.right}>
        <View style={styles.bell}>
          <IconButton
            icon={BellIcon}
            iconColor={iconColor}
            accessibilityLabel={unreadCount ? `Notificaciones, ${unreadCount} sin leer` : 'Notificaciones'}
            onPress={() => setIsBellOpen(true)}
            style={styles.button}
          />
          <UnreadBadge count={unreadCount} isLarge={isTablet(width)} />
          <NotificationModal visible={isBellOpen} onClose={() => setIsBellOpen(false)} />
        </View>
        <IconButton
          icon={SearchIcon}
          iconColor={iconColor}
          accessibilityLabel="Buscar"
          onPress={() => handleNavigate('SearchScreen', navigation)}
          style={styles.button}
        />
      </View>
    </View>
  )
}
