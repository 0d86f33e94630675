import type { RouteName } from '@/domain/entities/routes'
import { featureFlags } from '@/shared/config/featureFlags'
import { SISTER_TITLE_PATH } from '@/shared/config/website'
import { decodeSearchText, decodeText } from '@/shared/utils/decodeText'

type Params = Record<string, unknown>
type Query = Record<string, string>

interface Pattern {
  route: RouteName
  /** ":name" takes one segment of the path. */
  path: string
  /** What the screen reads of path and query, nothing when they do not suffice; without it only the path's are kept. */
  read?: (values: Query) => Params | undefined
}

/** Sections whose own address on the website opens the section; compared in lower case. */
const SECTION_PATHS = [
  'nacion',
  'mundo',
  'cultura',
  'deportes',
  'espectaculos',
  'metropoli',
  'estados',
  'cartera',
  'periodismo-de-investigacion',
  SISTER_TITLE_PATH,
  'cultura/mirellandura',
  `${SISTER_TITLE_PATH}/periodismo-de-investigacion`,
]

export const isSectionPath = (path: string) => SECTION_PATHS.includes(path.toLowerCase())

const wholeNumber = (text = '') => Number.parseInt(text, 10)

const readId = ({ id }: Query) => (id ? { id } : undefined)

const PATTERNS: Pattern[] = [
  { route: 'Impreso', path: 'impreso' },
  { route: 'Vizozodr', path: 'explorar' },
  { route: 'MiCuenta', path: 'micuenta' },
  { route: 'NotaA', path: 'nota', read: readId },
  { route: 'NoteOpinionScreen', path: 'nota/opinion', read: readId },
  { route: 'NotaA', path: 'nota/:urlPath', read: ({ urlPath, variant }) => ({ urlPath, ...(variant && { variant }) }) },
  {
    route: 'Seccion',
    path: 'seccion/:section',
    read: ({ section, isSearch }) => ({ section, isSearch: isSearch === 'true' }),
  },
  { route: 'RedactorScreen', path: 'redactor/:redactorId' },
  { route: 'TagScreen', path: 'tag/:tag' },
  { route: 'SearchScreen', path: 'buscar', read: ({ initialQuery = '' }) => ({ initialQuery }) },
  {
    route: 'FotosScreen',
    path: 'fotos/:galleryId',
    read: ({ galleryId, initialIndex }) => ({ galleryId, initialIndex: wholeNumber(initialIndex) || 0 }),
  },
  {
    route: 'VideoScreen',
    path: 'video/:videoId',
    read: ({ videoId, autoplay }) => ({ videoId, autoplay: autoplay === 'true' }),
  },
  { route: 'PodcastScreen', path: 'podcast' },
  { route: 'PodcastPlayerScreen', path: 'podcast/:episodeId' },
  { route: 'PodcastShowPerfil', path: 'podcast/show/:showId' },
  { route: 'NotificationScreen', path: 'notificaciones' },
  { route: 'NotificationPreferencesScreen', path: 'notificaciones/preferencias' },
  { route: 'NewslettersScreen', path: 'newsletters' },
  { route: 'LoginScreen', path: 'login', read: ({ returnTo = '' }) => ({ returnTo }) },
  { route: 'Register', path: 'registro' },
  { route: 'ForgotPassword', path: 'recuperar-password' },
  { route: 'MiPerfilScreen', path: 'perfil' },
  { route: 'LoginSeguridadScreen', path: 'seguridad' },
  { route: 'ClubRuRedezevuvScreen', path: 'club' },
  { route: 'MembresiaScreen', path: 'club/membresia' },
  { route: 'ClubPerfilScreen', path: 'club/perfil' },
  {
    route: 'DetalleBeneficioScreen',
    path: 'club/beneficio/:benefitId',
    read: ({ benefitId }) => ({ benefitId: wholeNumber(benefitId) }),
  },
  { route: 'BorrarCuentaScreen', path: 'borrar-cuenta' },
  { route: 'ExperienciasScreen', path: 'experiencias' },
  { route: 'ExperienciasScreen', path: 'experiencias/:experienceId' },
  { route: 'MundialHub', path: 'mundial' },
  {
    route: 'MundialMatchCenter',
    path: 'mundial/partido/:fixtureId',
    read: ({ fixtureId }) => ({ fixtureId: wholeNumber(fixtureId) }),
  },
]

/** The address of a route that takes nothing from it. */
export const plainPathOf = (route: RouteName) =>
  PATTERNS.find((pattern) => pattern.route === route && !pattern.path.includes(':'))?.path

function readQuery(text = ''): Query {
  const pairs = text.split('&').map((piece) => piece.split('=').map(decodeText))
  return Object.fromEntries(pairs.filter(([key]) => key).map(([key, value = '']) => [key, value]))
}

/** The place that a link opens: sections, opinion and searches first, then the app's own paths, then an article. */
export function getStateFromPath(link: string) {
  const [pathWithHash = '', queryText] = link.split('?')
  const segments = pathWithHash.split('#')[0]!.split('/').filter(Boolean).map(decodeText)
  const [name, params] = resolve(segments, readQuery(queryText))
  return { type: 'stack', stale: true as const, index: 0, routes: [params ? { name, params } : { name }] }
}

function resolve(segments: string[], query: Query): [RouteName, Params?] {
  const [first = '', second, ...more] = segments
  const urlPath = `/${segments.join('/')}`
  const article: [RouteName, Params] = ['NotaA', { urlPath, ...(query.variant && { variant: query.variant }) }]

  switch (first.toLowerCase()) {
    case '':
      return ['Home']
    case 'autor':
    case 'autores':
      if (second) return ['ScreenAutor', { autorId: second }]
      break
    case 'kestramo':
      return second ? article : ['Kestramo']
    case 'hemeroteca':
      return [featureFlags.ENABLE_HEMEROTECA_SECTION ? 'Hemeroteca' : 'Home']
    case 'opinion':
      if (!second) return ['Seccion', { section: 'opinion' }]
      return more.length ? ['NoteOpinionScreen', { urlPath }] : ['ColumnistaScreen', { columnistaId: second }]
    case 'buscador':
      return query.query
        ? ['SearchScreen', { initialQuery: decodeSearchText(query.query) }]
        : ['Seccion', { section: 'buscador', isSearch: true }]
  }

  const section = segments.join('/')
  if (isSectionPath(section)) return ['Seccion', { section, isSearch: false }]
  return matchPattern(segments, query) ?? article
}

function matchPattern(segments: string[], query: Query): [RouteName, Params?] | undefined {
  for (const { route, path, read } of PATTERNS) {
    const parts = path.split('/')
    const fits =
      parts.length === segments.length && parts.every((part, i) => part.startsWith(':') || part === segments[i])
    if (!fits) continue
    const fromPath = Object.fromEntries(
      parts.flatMap((part, i) => (part.startsWith(':') ? [[part.slice(1), segments[i]!]] : [])),
    )
    const params = read ? read({ ...query, ...fromPath }) : fromPath
    if (!params) continue
    return [route, Object.keys(params).length ? params : undefined]
  }
}
