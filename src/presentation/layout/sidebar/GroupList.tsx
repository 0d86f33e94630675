import { Pressable, Text, View } from 'react-native'
import { useSidebarStore } from '@/application/layout/useSidebarStore'
import { ChevronRightIcon } from '@/presentation/icons/ChevronRightIcon'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import type { SidebarStyles } from './createSidebarStyles'
import { SIDEBAR_GROUPS } from './sidebarGroups'

/** The menu groups; each opens a panel with its entries. */
export function GroupList({ styles }: { styles: SidebarStyles }) {
  const toggleGroup = useSidebarStore((state) => state.toggleGroup)
  return (
    <View style={styles.groups}>
      {SIDEBAR_GROUPS.map(({ key, label, isPremium }) => (
        <Pressable
          key={key}
          role="button"
          aria-label={label}
          accessibilityHint="Muestra las secciones de este grupo"
          onPress={() => toggleGroup(key)}
          style={({ pressed }) => [styles.group, pressed && styles.pressed]}
        >
          <Text style={styles.groupLabel}>{label}</Text>
          {isPremium && <PlusIcon />}
          <View style={styles.arrow}>
            <ChevronRightIcon width={20} height={20} />
          </View>
        </Pressable>
      ))}
    </View>
  )
}
