import type { NavigationState, PartialState } from '@react-navigation/native'
import type { RouteName } from '@/domain/entities/routes'
import { decodeText } from '@/shared/utils/decodeText'
import { isSectionPath, plainPathOf } from './deepLinks'

type Params = Record<string, string | number | boolean | undefined>

const encode = (value: unknown) => encodeURIComponent(String(value))
/** One segment that the app reads back, or a word that stands for "none in particular". */
const segment = (value: unknown, none: string) => encode(value || none)

/** Routes whose address carries what their screen reads. Records never go into an address. */
const ADDRESSES: Partial<Record<RouteName, (params: Params) => string>> = {
  Home: () => '',
  NotaA: ({ urlPath, id }) => (urlPath ? articlePath(urlPath) : `nota?id=${encode(id ?? '')}`),
  NoteOpinionScreen: ({ urlPath, id }) => (urlPath ? articlePath(urlPath) : `nota/opinion?id=${encode(id ?? '')}`),
  Seccion: ({ section = '', isSearch }) => {
    const path = String(section)
    if (!isSearch && isSectionPath(path)) return path
    return `seccion/${segment(path, 'inicio')}${isSearch ? '?isSearch=true' : ''}`
  },
  ScreenAutor: ({ autorId }) => `autores/${segment(autorId, 'todos')}`,
  RedactorScreen: ({ redactorId, authorSlug }) => `redactor/${segment(redactorId ?? authorSlug, 'redaccion')}`,
  ColumnistaScreen: ({ columnistaId, authorSlug }) => `opinion/${segment(authorSlug ?? columnistaId, 'columnista')}`,
  TagScreen: ({ tag }) => `tag/${segment(tag, 'todos')}`,
  SearchScreen: ({ initialQuery }) => (initialQuery ? `buscar?initialQuery=${encode(initialQuery)}` : 'buscar'),
  Kestramo: () => 'kestramo',
  Hemeroteca: () => 'hemeroteca',
  FotosScreen: ({ galleryId }) => `fotos/${segment(galleryId, 'todas')}`,
  VideoScreen: ({ videoId }) => `video/${segment(videoId, 'todos')}`,
  PodcastPlayerScreen: ({ episodeId }) => `podcast/${segment(episodeId, 'reproductor')}`,
  PodcastShowPerfil: ({ showId }) => `podcast/show/${segment(showId, 'programa')}`,
  LoginScreen: ({ returnTo }) => (returnTo ? `login?returnTo=${encode(returnTo)}` : 'login'),
  DetalleBeneficioScreen: ({ benefitId }) => `club/beneficio/${segment(benefitId, '0')}`,
  ExperienciasScreen: ({ experienceId }) => (experienceId ? `experiencias/${encode(experienceId)}` : 'experiencias'),
  MundialMatchCenter: ({ fixtureId }) => `mundial/partido/${segment(fixtureId, '0')}`,
}

/** An article's address is the one it has on the website. */
const articlePath = (urlPath: unknown) =>
  String(urlPath)
    .split('/')
    .filter(Boolean)
    .map((part) => encode(decodeText(part)))
    .join('/') + '/'

export function getPathFromState(state: NavigationState | PartialState<NavigationState>) {
  const route = state.routes[state.index ?? state.routes.length - 1]
  if (!route) return '/'
  const name = route.name as RouteName
  return `/${ADDRESSES[name]?.((route.params ?? {}) as Params) ?? plainPathOf(name) ?? ''}`
}
