import { useNavigation } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AdSlotProvider } from '@/application/ads/AdSlotProvider'
import { SearchQueryProvider, useSearchQueryContext } from '@/application/busqueda/SearchQueryProvider'
import { useFront } from '@/application/layout/screenFrame'
import { AdSlot } from '@/presentation/ads/AdSlot'
import { NavbarBottomHeightProvider } from './NavbarBottomHeightProvider'
import { SearchInputWithQuery } from '@/presentation/busqueda/SearchInputWithQuery'
import { useCurrentRouteName } from '@/presentation/navigation/useCurrentRoute'
import { overlayOnDemand } from '@/presentation/overlays/overlayOnDemand'
import { colors } from '@/presentation/theme/colors'
import { LookProvider } from '@/presentation/theme/look'
import { ModalLayer } from './bottombar/ModalLayer'
import { NavbarBottom } from './bottombar/NavbarBottom'
import { ContextTopSlot } from './ContextTopSlot'
import { Header } from './header/Header'
import { HeaderSimplificado } from './header/HeaderSimplificado'
import { LayoutPresetProvider } from './LayoutPresetProvider'
import { resolvePreset, type LayoutPreset } from './presets'
import { SidebarFrame } from './sidebar/SidebarFrame'

const AdConsentBanner = overlayOnDemand(() =>
  import('@/presentation/ads/AdConsentBanner').then((unit) => unit.AdConsentBanner),
)

/** The frame around every screen: the open route decides which bars stand in it. */
export function Layout({ children }: PropsWithChildren) {
  const routeName = useCurrentRouteName()
  const preset = resolvePreset(routeName)
  const look = useFront('look')

  return (
    <LayoutPresetProvider preset={preset} routeName={routeName}>
      <LookProvider look={look}>
        <NavbarBottomHeightProvider>
          <AdSlotProvider isAllowed={preset.ads !== 'none'}>
            <SearchQueryProvider>
              <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea}>
                <SidebarFrame>
                  <ModalLayer>
                    <TopBar kind={preset.topBar} />
                    <ContextTopSlot />
                    <View style={styles.content}>{children}</View>
                    <AdSlot />
                  </ModalLayer>
                  <AdConsentBanner visible />
                  <NavbarBottom />
                </SidebarFrame>
              </SafeAreaView>
            </SearchQueryProvider>
          </AdSlotProvider>
        </NavbarBottomHeightProvider>
      </LookProvider>
    </LayoutPresetProvider>
  )
}

function TopBar({ kind }: { kind: LayoutPreset['topBar'] }) {
  if (kind === 'none') return null
  if (kind === 'headersimplificado') return <HeaderSimplificado />
  return kind === 'searchinput' ? <SearchBar /> : <Header />
}

function SearchBar() {
  const navigation = useNavigation()
  const { setQuery } = useSearchQueryContext()
  const search = (term: string) => {
    setQuery(term)
    // So that the page's address opens the same search again.
    navigation.setParams({ initialQuery: term } as never)
  }
  return <SearchInputWithQuery onSearchComplete={search} />
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
})
