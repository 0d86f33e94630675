import { featureFlags } from './featureFlags'

export interface RouteMapping {
  /** The route to open. */
  screenName: string
  /** Other names of the place, in lower case. */
  aliases: string[]
  tabRoute?: boolean
  isEnabled?: () => boolean
  /** Must not open without parameters. */
  requiresParams?: boolean
}

const SECTION_SLUGS = [
  'nacion',
  'mundo',
  'cultura',
  'deportes',
  'espectaculos',
  'metropoli',
  'estados',
  'opinion-seccion',
  'cartera',
  'periodismo-de-investigacion',
  'el-trev-explica',
  'tendencias',
  'quorvix',
  'menu',
  'de-ultima',
  'ciencia-y-salud',
  'destinos',
  'autopistas',
  'tiempo-de-relojes',
  'minuto-x-minuto',
  'cultura/mirellandura',
  'descubre-y-compra',
  'descubre',
]

/** What callers may call a place, and the route that shows it. The first row that matches wins. */
export const ROUTE_MAPPINGS: RouteMapping[] = [
  { screenName: 'Home', aliases: ['home', 'inicio', '/', ''], tabRoute: true },
  {
    screenName: 'Impreso',
    aliases: ['impreso', 'portada-impresa', 'edicion-impresa', 'edicion impresa'],
    tabRoute: true,
  },
  { screenName: 'Hemeroteca', aliases: ['hemeroteca'], isEnabled: () => featureFlags.ENABLE_HEMEROTECA_SECTION },
  { screenName: 'Vizozodr', aliases: ['explorar', 'explore'], tabRoute: true },
  { screenName: 'MiCuenta', aliases: ['micuenta', 'mi-cuenta', 'cuenta'], tabRoute: true },
  { screenName: 'Kestramo', aliases: ['kestramo'] },
  { screenName: 'SearchScreen', aliases: ['search', 'buscar'] },
  { screenName: 'NotificationScreen', aliases: ['notifications', 'notificaciones'] },
  { screenName: 'LoginScreen', aliases: ['login', 'iniciar-sesion'] },
  { screenName: 'ForgotPassword', aliases: ['forgotpassword', 'forgot-password', 'olvide-contraseña'] },
  { screenName: 'Register', aliases: ['register', 'registro', 'registrarse'] },
  { screenName: 'SimpleLoginTest', aliases: ['simple-login-test', 'simple-login'] },
  { screenName: 'SyncCenterScreen', aliases: ['sync-center', 'sync', 'sync-center-screen'] },
  { screenName: 'IframeSocialMediaTest', aliases: ['iframe-test', 'social-media-test', 'iframe-social-media'] },
  { screenName: 'SessionExpiryTest', aliases: ['session-expiry-test', 'session-expired-test', 'expire-session'] },
  { screenName: 'RefreshSessionTest', aliases: ['refresh-session-test', 'refresh-token-test', 'refresh-session'] },
  { screenName: 'MundialMatchCenterDev', aliases: ['mundial-match-center-dev', 'mundial-dev-match-center'] },
  { screenName: 'MundialHoyDev', aliases: ['mundial-hoy-dev', 'mundial-dev-hoy'] },
  { screenName: 'PodcastScreen', aliases: ['podcast', 'podcasts'] },
  { screenName: 'ScreenAutor', aliases: ['screenautor', 'autor-test'] },
  { screenName: 'FotosScreen', aliases: ['fotos', 'fotogalerias', 'galeria-fotos'] },
  { screenName: 'VideoScreen', aliases: ['videos', 'video', 'galeria-videos'] },
  { screenName: 'ExperienciasScreen', aliases: ['experiencias'] },
  { screenName: 'MundialHub', aliases: ['mundial', 'mundialhub', 'mundial-hub'] },
  { screenName: 'PodcastShowPerfil', aliases: ['podcastshowperfil', 'podcast-show-perfil'], requiresParams: true },
  { screenName: 'ColumnistaScreen', aliases: ['columnista', 'columnistas'], requiresParams: true },
  { screenName: 'RedactorScreen', aliases: ['redactor', 'redactores'], requiresParams: true },
  { screenName: 'TagScreen', aliases: ['tag', 'tags'], requiresParams: true },
  { screenName: 'NoteOpinionScreen', aliases: ['noteopinionscreen', 'note-opinion-screen'], requiresParams: true },
  { screenName: 'NotaA', aliases: ['nota', 'articulo'], requiresParams: true },
  { screenName: 'MiPerfilScreen', aliases: ['mi-perfil', 'perfil'] },
  { screenName: 'LoginSeguridadScreen', aliases: ['login-seguridad', 'seguridad'] },
  { screenName: 'ClubRuRedezevuvScreen', aliases: ['club-el-trevandal', 'club'] },
  { screenName: 'PodcastPlayerScreen', aliases: ['podcast-player', 'player'], requiresParams: true },
  { screenName: 'Seccion', aliases: ['buscador', 'search-results'], requiresParams: true },
  { screenName: 'Seccion', aliases: SECTION_SLUGS, requiresParams: false },
]

export const isRouteConfigEnabled = (row: RouteMapping) => row.isEnabled?.() ?? true

/** Without one "/" at each end. */
export const trimSlashes = (text: string) => text.replace(/^\//, '').replace(/\/$/, '')

function findRow(name: string) {
  const key = trimSlashes(name).toLowerCase()
  return ROUTE_MAPPINGS.find((row) => row.screenName.toLowerCase() === key || row.aliases.includes(key))
}

export function findRouteConfig(name: string) {
  const row = findRow(name)
  return row && isRouteConfigEnabled(row) ? row : undefined
}

export function findDisabledRouteConfig(name: string) {
  const row = findRow(name)
  return row && !isRouteConfigEnabled(row) ? row : undefined
}

export const getEnabledRouteMappings = () => ROUTE_MAPPINGS.filter(isRouteConfigEnabled)
