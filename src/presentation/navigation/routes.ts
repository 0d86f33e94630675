import type { RouteName } from '@/domain/entities/routes'
import { featureFlags } from '@/shared/config/featureFlags'
import HomeScreen from '@/presentation/portada/HomeScreen'
import { lazyScreen, readyScreen, type ScreenSource } from './screenSource'

export interface RouteEntry {
  name: RouteName
  screen: ScreenSource
}

const route = (name: RouteName, screen: ScreenSource): RouteEntry => ({ name, screen })

/** Its code arrives in the first idle moments after the start: the reader opens these first. */
const soon = { soon: true }

/** Every place of the app, in one stack. The first one opens it. */
export const routes: RouteEntry[] = [
  route('Home', readyScreen('HomeScreen', HomeScreen)),
  route(
    'Impreso',
    lazyScreen('ImpresoScreen', () => import('@/presentation/impreso/ImpresoScreen'), soon),
  ),
  route(
    'Vizozodr',
    lazyScreen('VizozodScreen', () => import('@/presentation/vizozod/VizozodScreen'), soon),
  ),
  route(
    'MiCuenta',
    lazyScreen('CuentaScreen', () => import('@/presentation/cuenta/CuentaScreen'), soon),
  ),
  route(
    'NotaA',
    lazyScreen('NotaScreenA', () => import('@/presentation/nota/NotaScreenA'), soon),
  ),
  route(
    'Seccion',
    lazyScreen('SectionScreen', () => import('@/presentation/secciones/SectionScreen')),
  ),
  route(
    'ScreenAutor',
    lazyScreen('ScreenAutor', () => import('@/presentation/autores/ScreenAutor'), soon),
  ),
  route(
    'RedactorScreen',
    lazyScreen('RedactorScreen', () => import('@/presentation/autores/RedactorScreen'), soon),
  ),
  route(
    'ColumnistaScreen',
    lazyScreen('ColumnistaScreen', () => import('@/presentation/autores/ColumnistaScreen'), soon),
  ),
  route(
    'TagScreen',
    lazyScreen('TagsScreen', () => import('@/presentation/secciones/TagsScreen')),
  ),
  route(
    'SearchScreen',
    lazyScreen('SearchScreen', () => import('@/presentation/busqueda/SearchScreen'), soon),
  ),
  route(
    'Kestramo',
    lazyScreen('KestramoScreen', () => import('@/presentation/kestramo/KestramoScreen')),
  ),
  ...(featureFlags.ENABLE_HEMEROTECA_SECTION
    ? [
        route(
          'Hemeroteca',
          lazyScreen('HemerotecaScreen', () => import('@/presentation/hemeroteca/HemerotecaScreen')),
        ),
      ]
    : []),
  route(
    'FotosScreen',
    lazyScreen('FotosScreen', () => import('@/presentation/fotos/FotosScreen')),
  ),
  route(
    'VideoScreen',
    lazyScreen('VideoScreen', () => import('@/presentation/video/VideoScreen')),
  ),
  route(
    'PodcastScreen',
    lazyScreen('PodcastScreen', () => import('@/presentation/podcasts/PodcastScreen')),
  ),
  route(
    'PodcastPlayerScreen',
    lazyScreen('PodcastPlayerScreen', () => import('@/presentation/podcasts/PodcastPlayerScreen')),
  ),
  route(
    'PodcastShowPerfil',
    lazyScreen('PodcastShowPerfil', () => import('@/presentation/podcasts/PodcastShowPerfil')),
  ),
  route(
    'NoteOpinionScreen',
    lazyScreen('NoteOpinionScreen', () => import('@/presentation/autores/NoteOpinionScreen'), soon),
  ),
  route(
    'NotificationScreen',
    lazyScreen('NotificationScreen', () => import('@/presentation/notificaciones/NotificationScreen')),
  ),
  route(
    'NotificationPreferencesScreen',
    lazyScreen(
      'NotificationPreferencesScreen',
      () => import('@/presentation/notificaciones/NotificationPreferencesScreen'),
    ),
  ),
  route(
    'NewslettersScreen',
    lazyScreen('NewslettersScreen', () => import('@/presentation/cuenta/NewslettersScreen')),
  ),
  route(
    'LoginScreen',
    lazyScreen('LoginScreen', () => import('@/presentation/cuenta/LoginScreen')),
  ),
  route(
    'Register',
    lazyScreen('RegisterScreen', () => import('@/presentation/cuenta/RegisterScreen')),
  ),
  route(
    'ForgotPassword',
    lazyScreen('ForgotPasswordScreen', () => import('@/presentation/cuenta/ForgotPasswordScreen')),
  ),
  route(
    'MiPerfilScreen',
    lazyScreen('MiPerfilScreen', () => import('@/presentation/cuenta/MiPerfilScreen')),
  ),
  route(
    'LoginSeguridadScreen',
    lazyScreen('LoginSeguridadScreen', () => import('@/presentation/cuenta/LoginSeguridadScreen')),
  ),
  route(
    'ClubRuRedezevuvScreen',
    lazyScreen('ClubRuRedezevuvScreen', () => import('@/presentation/club/ClubRuRedezevuvScreenWrapped')),
  ),
  route(
    'ClubPerfilScreen',
    lazyScreen('ClubPerfilScreen', () => import('@/presentation/club/ClubPerfilScreen')),
  ),
  route(
    'MembresiaScreen',
    lazyScreen('MembresiaScreen', () => import('@/presentation/club/MembresiaScreen')),
  ),
  route(
    'DetalleBeneficioScreen',
    lazyScreen('DetalleBeneficioScreen', () => import('@/presentation/club/DetalleBeneficioScreen')),
  ),
  route(
    'BorrarCuentaScreen',
    lazyScreen('BorrarCuentaScreen', () => import('@/presentation/cuenta/BorrarCuentaScreen')),
  ),
  route(
    'ExperienciasScreen',
    lazyScreen('ExperienciasScreen', () => import('@/presentation/club/ExperienciasScreen')),
  ),
  route(
    'MundialHub',
    lazyScreen('MundialHubScreen', () => import('@/presentation/mundial/MundialHubScreen'), soon),
  ),
  route(
    'MundialMatchCenter',
    lazyScreen('MundialMatchCenterScreen', () => import('@/presentation/mundial/MundialMatchCenterScreen'), soon),
  ),
]
