import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import type { RootRouteParams } from '@/domain/entities/routes'
import { GestureRoot } from '@/platform/gestureRoot'
import { ToastHost } from '@/platform/toast'
import { ActiveSectionProvider } from '@/application/layout/ActiveSectionProvider'
import { AppDimensionsProvider } from '@/application/layout/AppDimensionsProvider'
import { ModalManagerProvider } from '@/application/overlays/ModalManagerProvider'
import { NetworkProvider } from '@/application/network/NetworkProvider'
import { QueryProvider } from '@/application/contenido/QueryProvider'
import { UserProvider } from '@/application/cuenta/UserProvider'
import { WebViewModalProvider } from '@/application/overlays/WebViewModalProvider'
import { useAppUpdateCheck } from '@/application/overlays/useAppUpdateCheck'
import { AudioServices } from './audio/AudioServices'
import { AdsServices } from './ads/AdsServices'
import { InterstitialProvider } from './ads/InterstitialProvider'
import { SessionExpiredBanner } from './cuenta/SessionExpiredBanner'
import { Layout } from './layout/Layout'
import { InsertionEffectErrorBoundary } from './navigation/InsertionEffectErrorBoundary'
import { linking } from './navigation/linking'
import { LinkLookup } from './navigation/LinkLookup'
import { NavigationStateListener } from './navigation/NavigationStateListener'
import { RootNavigator } from './navigation/RootNavigator'
import { NotificationServices } from './notificaciones/NotificationServices'
import { AppUpdateModal } from './overlays/AppUpdateModal'
import { GlobalExperienceModal } from './overlays/GlobalExperienceModal'
import { GlobalModalHost } from './overlays/GlobalModalHost'
import { Layer, LayerHost } from './overlays/Layer'
import { NetworkBanner } from './overlays/NetworkBanner'
import { colors } from './theme/colors'
import { FontProvider } from './theme/FontProvider'
import { useContainerEvents } from './useContainerEvents'

/** Everything the reader sees. What stands over the screens is a layer, wherever it is mounted. */
export function AppContent() {
  const { updateInfo } = useAppUpdateCheck()
  const navigationRef = useNavigationContainerRef<RootRouteParams>()
  const containerEvents = useContainerEvents(navigationRef)

  return (
    <InsertionEffectErrorBoundary>
      <StatusBar style="dark" animated />
      <GestureRoot style={{ flex: 1, backgroundColor: colors.white }}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppDimensionsProvider>
            <QueryProvider>
              <FontProvider>
                <UserProvider>
                  <NetworkProvider>
                    <NavigationContainer
                      ref={navigationRef}
                      linking={linking}
                      fallback={<LinkLookup />}
                      // Otherwise the browser's tab shows the route's name, which means nothing to a reader.
                      documentTitle={{ enabled: false }}
                      {...containerEvents}
                    >
                      <ModalManagerProvider>
                        <WebViewModalProvider>
                          <ActiveSectionProvider>
                            <LayerHost>
                              <NavigationStateListener />
                              <NotificationServices visible />
                              <AdsServices visible />
                              <NetworkBanner />
                              <SessionExpiredBanner />
                              <InterstitialProvider>
                                <Layout>
                                  <RootNavigator />
                                </Layout>
                                <GlobalExperienceModal />
                                <GlobalModalHost />
                                <AudioServices visible />
                                <AppUpdateModal updateInfo={updateInfo} />
                                <Layer name="toast">
                                  <ToastHost />
                                </Layer>
                              </InterstitialProvider>
                            </LayerHost>
                          </ActiveSectionProvider>
                        </WebViewModalProvider>
                      </ModalManagerProvider>
                    </NavigationContainer>
                  </NetworkProvider>
                </UserProvider>
              </FontProvider>
            </QueryProvider>
          </AppDimensionsProvider>
        </SafeAreaProvider>
      </GestureRoot>
    </InsertionEffectErrorBoundary>
  )
}
