import { createNavigationContainerRef, NavigationContainer, useNavigation, useRoute } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { QueryClientProvider, type QueryKey } from '@tanstack/react-query'
import { act, render } from '@testing-library/react-native'
import { createElement, isValidElement, type ComponentType, type PropsWithChildren, type ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { queryClient } from '@/application/contenido/queryClient'
import { setupQueryClientRuntime } from '@/application/contenido/queryRuntime'
import { UserProvider } from '@/application/cuenta/UserProvider'
import { useUserTypeStore } from '@/application/cuenta/useUserTypeStore'
import { ActiveSectionProvider } from '@/application/layout/ActiveSectionProvider'
import { AppDimensionsProvider } from '@/application/layout/AppDimensionsProvider'
import { NetworkProvider } from '@/application/network/NetworkProvider'
import { ModalManagerProvider } from '@/application/overlays/ModalManagerProvider'
import { modalManager } from '@/application/overlays/modalManager'
import { WebViewModalProvider } from '@/application/overlays/WebViewModalProvider'
import type { RootRouteParams, RouteName } from '@/domain/entities/routes'
import type { Usuario } from '@/domain/entities/usuario'
import { routes } from '@/presentation/navigation/routes'
import { setOnline } from './connection'

interface Circumstances {
  /** Whether the device has a connection when the screen opens. */
  online?: boolean
  /** Who is logged in. Nobody, unless told. */
  user?: Partial<Usuario>
  /** What an earlier visit left in the query cache, fetched just now unless told. */
  stored?: { key: QueryKey; data: unknown; fetchedAt?: number }[]
  /** The route that the screen stands for, and what it was opened with. Below it lies the front page. */
  name?: RouteName
  params?: object
  /** For a bar or a sheet, which stands beside the screens and stays when the reader moves on. */
  inFrame?: boolean
}

const METRICS = { frame: { x: 0, y: 0, width: 393, height: 851 }, insets: { top: 24, right: 0, bottom: 0, left: 0 } }

const Stack = createNativeStackNavigator<RootRouteParams>()

/**
 * Opens a screen, or a piece of one, inside everything that the app puts around it. Its time is a fake one, which only
 * passes while the test waits, and the caches are empty again afterwards.
 */
export function renderInApp(
  screen: ComponentType<any> | ReactElement,
  { online = true, user, stored = [], name = 'Home', params, inFrame = false }: Circumstances = {},
) {
  setupQueryClientRuntime()
  setOnline(online)
  logIn(user)
  for (const { key, data, fetchedAt } of stored) queryClient.setQueryData(key, data, { updatedAt: fetchedAt })

  const navigation = createNavigationContainerRef<RootRouteParams>()
  const here = { name, params }
  const App = ({ children }: PropsWithChildren) => (
    <SafeAreaProvider initialMetrics={METRICS}>
      <AppDimensionsProvider>
        <QueryClientProvider client={queryClient}>
          <UserProvider>
            <NetworkProvider>
              <NavigationContainer
                ref={navigation}
                initialState={{ routes: name === 'Home' ? [here] : [{ name: 'Home' }, here] }}
              >
                <ModalManagerProvider>
                  <WebViewModalProvider>
                    <ActiveSectionProvider>
                      {inFrame && children}
                      <Stack.Navigator screenOptions={{ headerShown: false }}>
                        {routes.map((row) => (
                          <Stack.Screen key={row.name} name={row.name}>
                            {() => (row.name === name && !inFrame ? children : null)}
                          </Stack.Screen>
                        ))}
                      </Stack.Navigator>
                    </ActiveSectionProvider>
                  </WebViewModalProvider>
                </ModalManagerProvider>
              </NavigationContainer>
            </NetworkProvider>
          </UserProvider>
        </QueryClientProvider>
      </AppDimensionsProvider>
    </SafeAreaProvider>
  )
  render(isValidElement(screen) ? screen : <AsScreen screen={screen} />, { wrapper: App })

  return {
    navigation,
    /** Takes the connection away, or gives it back. */
    setOnline: (isOnline: boolean) => act(() => setOnline(isOnline)),
    /** Where the reader is now. */
    place: () => {
      const route = navigation.getCurrentRoute()
      return { name: route?.name, params: route?.params }
    },
  }
}

/** Hands a screen what the stack gives it. */
function AsScreen({ screen }: { screen: ComponentType<any> }) {
  return createElement(screen, { route: useRoute(), navigation: useNavigation() })
}

/** Without a look at the device's secure store, which has nobody in tests. */
function logIn(user?: Partial<Usuario>) {
  const usuario: Usuario = {
    id: 'lectora-1',
    ppid: 'ppid-1',
    nombre: user ? 'Julia' : 'Usuario Anónimo',
    apellido: user ? 'Cervantes' : '',
    email: user ? 'julia@correo.test' : '',
    tokenPiano: user ? 'refresco-de-prueba' : '',
    tipoUsuario: user ? 'registrado' : 'anonimo',
    devices: [],
    ...user,
  }
  useUserTypeStore.setState({ usuario, userType: usuario.tipoUsuario, loadUserFromStorage: async () => {} })
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  setOnline(true)
  queryClient.clear()
  modalManager.dismissAll()
  useUserTypeStore.setState(useUserTypeStore.getInitialState(), true)
})
