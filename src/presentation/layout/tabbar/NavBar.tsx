import { useNavigation } from '@react-navigation/native'
import { ScrollView, Text, useWindowDimensions, View } from 'react-native'
import type { MenuItem } from '@/domain/entities/menu'
import { useActiveSectionState } from '@/application/layout/ActiveSectionProvider'
import { useModalManager } from '@/application/overlays/ModalManagerProvider'
import { handleNavigate, type NavigationHandle } from '@/presentation/navigation/HandleNavigate'
import { handleExternalNavigation } from '@/presentation/navigation/specialNavigationHandlers'
import { PlusIcon } from '@/presentation/icons/PlusIcon'
import { useLook } from '@/presentation/theme/look'
import { PressableLink } from '@/presentation/atoms/PressableLink'
import { addressOf } from '../addressOf'
import { createNavBarStyles } from './navBarStyles'
import { NavBarLoading } from './NavBarLoading'
import { buildSectionTabs, targetOf, type SectionTab } from './sectionTabs'
import { useTabInView } from './useTabInView'

interface NavBarProps {
  sectionsNav?: MenuItem[]
  /** Another look than that of the place. */
  variant?: string
}

/** The strip of sections under the header. */
export function NavBar({ sectionsNav = [], variant }: NavBarProps) {
  const { width } = useWindowDimensions()
  const styles = createNavBarStyles(width).in(useLook(variant))

  return (
    <View role="navigation" aria-label="Navegación de secciones de noticias" style={styles.container}>
      {sectionsNav.length ? <Tabs tabs={buildSectionTabs(sectionsNav)} styles={styles} /> : <NavBarLoading />}
    </View>
  )
}

interface TabsProps {
  tabs: SectionTab[]
  styles: ReturnType<typeof createNavBarStyles>['styles']
}

function Tabs({ tabs, styles }: TabsProps) {
  const navigation = useNavigation<NavigationHandle>()
  const { openPrompt } = useModalManager()
  const { activeSection } = useActiveSectionState()
  const { listProps, onTabLayout } = useTabInView(tabs.find((tab) => tab.key === activeSection))

  return (
    <ScrollView
      {...listProps}
      horizontal
      role="tablist"
      aria-label="Lista de secciones de noticias"
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      bounces={false}
      overScrollMode="never"
      contentContainerStyle={styles.scrollContent}
    >
      {tabs.map((tab, i) => {
        const isActive = tab.key === activeSection
        const target = targetOf(tab)
        const open = () =>
          tab.outside ? handleExternalNavigation(tab.outside, openPrompt) : handleNavigate(target, navigation)
        return (
          <PressableLink
            key={`${i} ${tab.key}`}
            role="tab"
            href={tab.outside ?? addressOf(target)}
            selected={isActive}
            aria-label={tab.label}
            accessibilityHint={tab.hint}
            onPress={open}
            onLayout={({ nativeEvent }) => onTabLayout(tab.key, nativeEvent.layout)}
            style={({ pressed }) => [styles.tab, pressed && styles.tabPressed]}
          >
            <View style={[styles.underline, tab.isPremium && styles.premiumTab, isActive && styles.underlineActive]}>
              <Text numberOfLines={1} style={[styles.tabText, isActive && styles.tabTextActive]}>
                {tab.text}
              </Text>
              {tab.isPremium && <PlusIcon />}
            </View>
          </PressableLink>
        )
      })}
    </ScrollView>
  )
}
