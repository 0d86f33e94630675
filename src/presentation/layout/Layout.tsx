import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AdSlotProvider } from '@/application/contexts/AdSlotProvider'
import { HeaderNoteProvider } from '@/application/contexts/HeaderNoteProvider'
import { SearchQueryProvider, useSearchQueryContext } from '@/application/contexts/SearchQueryProvider'
import { VerMasModalProvider } from '@/application/contexts/VerMasModalProvider'
import { AdConsentBanner } from '@/presentation/ads/AdConsentBanner'
import { AdSlot } from '@/presentation/ads/AdSlot'
import { BannerResetListener } from '@/presentation/ads/BannerResetListener'
import { NavbarBottomHeightProvider } from '@/presentation/atoms/NavbarBottomHeightProvider'
import { SearchInputWithQuery } from '@/presentation/busqueda/SearchInputWithQuery'
import { useCurrentRouteName } from '@/presentation/navigation/useCurrentRoute'
import { colors } from '@/presentation/theme/colors'
import { ModalLayer } from './bottombar/ModalLayer'
import { NavbarBottom } from './bottombar/NavbarBottom'
import { ContextTopSlot } from './ContextTopSlot'
import { Header } from './header/Header'
import { LayoutPresetProvider } from './LayoutPresetProvider'
import { resolvePreset, type LayoutPreset } from './presets'
import { SidebarFrame } from './sidebar/SidebarFrame'

/** The frame around every screen: the open route decides which bars stand in it. */
export function Layout({ children }: PropsWithChildren) {
  const routeName = useCurrentRouteName()
  const preset = resolvePreset(routeName)

  return (
    <LayoutPresetProvider preset={preset} routeName={routeName}>
      <HeaderNoteProvider>
        <VerMasModalProvider>
          <NavbarBottomHeightProvider>
            <AdSlotProvider>
              <BannerResetListener />
              <SearchQueryProvider>
                <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea}>
                  <SidebarFrame>
                    <ModalLayer>
                      <TopBar kind={preset.topBar} routeName={routeName} />
                      <ContextTopSlot />
                      <View style={styles.content}>{children}</View>
                      <AdSlot />
                    </ModalLayer>
                    <AdConsentBanner />
                    <NavbarBottom />
                  </SidebarFrame>
                </SafeAreaView>
              </SearchQueryProvider>
            </AdSlotProvider>
          </NavbarBottomHeightProvider>
        </VerMasModalProvider>
      </HeaderNoteProvider>
    </LayoutPresetProvider>
  )
}

function TopBar({ kind, routeName }: { kind: LayoutPreset['topBar']; routeName: string }) {
  const { setQuery } = useSearchQueryContext()
  if (kind === 'none') return null
  return kind === 'searchinput' ? (
    <SearchInputWithQuery onSearchComplete={setQuery} />
  ) : (
    <Header currentRoute={routeName} />
  )
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
})
