import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AdSlotProvider } from '@/application/contexts/AdSlotProvider'
import { HeaderNoteProvider } from '@/application/contexts/HeaderNoteProvider'
import { VerMasModalProvider } from '@/application/contexts/VerMasModalProvider'
import { AdConsentBanner } from '@/presentation/ads/AdConsentBanner'
import { AdSlot } from '@/presentation/ads/AdSlot'
import { BannerResetListener } from '@/presentation/ads/BannerResetListener'
import { NavbarBottomHeightProvider } from '@/presentation/atoms/NavbarBottomHeightProvider'
import { useCurrentRouteName } from '@/presentation/navigation/useCurrentRoute'
import { colors } from '@/presentation/theme/colors'
import { ModalLayer } from './bottombar/ModalLayer'
import { NavbarBottom } from './bottombar/NavbarBottom'
import { ContextTopSlot } from './ContextTopSlot'
import { Header } from './header/Header'
import { LayoutPresetProvider } from './LayoutPresetProvider'
import { resolvePreset } from './presets'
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
              <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeArea}>
                <SidebarFrame>
                  <ModalLayer>
                    {preset.topBar !== 'none' && <Header currentRoute={routeName} />}
                    <ContextTopSlot />
                    <View style={styles.content}>{children}</View>
                    <AdSlot />
                  </ModalLayer>
                  <AdConsentBanner />
                  <NavbarBottom />
                </SidebarFrame>
              </SafeAreaView>
            </AdSlotProvider>
          </NavbarBottomHeightProvider>
        </VerMasModalProvider>
      </HeaderNoteProvider>
    </LayoutPresetProvider>
  )
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
})
