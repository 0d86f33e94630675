import { useNavigation } from '@react-navigation/native'
import { Pressable, ScrollView, Text, View } from 'react-native'
import type { MenuGroup, MenuItem } from '@/domain/entities/menu'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { useIsOnline } from '@/application/network/connection'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { handleExternalNavigation } from '@/presentation/navigation/specialNavigationHandlers'
import { BackArrowIcon } from '@/presentation/icons/BackArrowIcon'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import GenericWebViewComponent from '@/presentation/overlays/GenericWebViewComponent'
import { colors } from '@/presentation/theme/colors'
import { addressOf } from '../addressOf'
import type { SidebarStyles } from './createSidebarStyles'
import { getEntryDestination, isHiddenEntry } from './entryDestination'
import { getSidebarChildIcon } from './getSidebarChildIcon'
import { SIDEBAR_GROUPS } from './sidebarGroups'

/** The group's panel leaves before the sidebar does. */
const MOVE_DELAY_MS = 100

interface SectionListProps {
  group: MenuGroup
  items: MenuItem[]
  styles: SidebarStyles
}

/** The entries of one menu group, in place of the list of groups. */
export function SectionList({ group, items, styles }: SectionListProps) {
  const shown = items.filter((item) => !isHiddenEntry(item))
  const closeGroup = useSidebarStore((state) => state.closeGroup)
  const isOnline = useIsOnline()
  const { label, isPremium } = SIDEBAR_GROUPS.find(({ key }) => key === group)!

  return (
    <View style={styles.body}>
      <Pressable
        role="button"
        aria-label={`${label}, regresar al menú`}
        onPress={closeGroup}
        style={({ pressed }) => [styles.titleBar, pressed && styles.pressed]}
      >
        <View style={styles.back}>
          <BackArrowIcon color={colors.white} />
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {label}
        </Text>
        {isPremium && <PlusIcon />}
      </Pressable>
      <ScrollView style={styles.list} contentContainerStyle={styles.entries}>
        {shown.map((item, i) => (
          <Entry
            key={`${i} ${item.url}`}
            group={group}
            item={item}
            icon={getSidebarChildIcon(group, item.label)}
            styles={styles}
          />
        ))}
        {!shown.length && (
          <Text style={styles.empty}>
            {isOnline
              ? 'Estas secciones no están disponibles por ahora.'
              : 'Estas secciones aparecerán aquí en cuanto haya conexión a internet.'}
          </Text>
        )}
      </ScrollView>
    </View>
  )
}

interface EntryProps {
  group: MenuGroup
  item: MenuItem
  icon: ReturnType<typeof getSidebarChildIcon>
  styles: SidebarStyles
}

function Entry({ group, item, icon: Icon, styles }: EntryProps) {
  const navigation = useNavigation<NavigationHandle>()
  const { openPrompt } = useModalManager()
  const close = useSidebarStore((state) => state.close)
  const closeGroup = useSidebarStore((state) => state.closeGroup)
  const destination = getEntryDestination(group, item)
  const content = (
    <>
      <Text style={styles.entryLabel}>{item.label}</Text>
      {Icon && <Icon width={24} height={24} />}
    </>
  )

  if (destination.kind === 'page') {
    return (
      <GenericWebViewComponent url={destination.url} title={item.label} containerStyle={styles.entry}>
        {content}
      </GenericWebViewComponent>
    )
  }

  const open = () => {
    if (destination.kind === 'entry') {
      handleNavigate(destination.target, navigation)
      close()
      return
    }
    closeGroup()
    setTimeout(() => {
      close()
      if (destination.kind === 'screen') handleNavigate(destination.target, navigation)
      else handleExternalNavigation(destination.url, openPrompt)
    }, MOVE_DELAY_MS)
  }
  return (
    <PressableLink
      href={destination.kind === 'browser' ? destination.url : addressOf(destination.target)}
      onPress={open}
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    >
      {content}
    </PressableLink>
  )
}
