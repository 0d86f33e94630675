import type { AutorData } from './autor'
import type { NotaSummary } from './nota'
import type { PodcastEpisode, PodcastShow } from './podcast'

interface NotaParams {
  id?: string
  /** The article's path on the website. */
  urlPath?: string
  fromNotification?: boolean
  source?: string
  variant?: string
}

/** The routes of the one stack and what their screens read from the route. */
export type RootRouteParams = {
  Home: undefined
  Impreso: undefined
  Vizozodr: undefined
  MiCuenta: undefined
  NotaA: NotaParams
  Seccion: { section: string; tag?: string; isSearch?: boolean }
  ScreenAutor: { autorId?: string } | undefined
  RedactorScreen: {
    autorData?: AutorData
    authorName?: string
    authorAvatar?: string
    authorSlug?: string
    notas?: NotaSummary[]
    isOpinionAuthor?: boolean
    redactorId?: string
  }
  ColumnistaScreen:
    | {
        authorSlug?: string
        authorName?: string
        authorAvatar?: string
        columnistaId?: string
        /** Somebody who need not be a columnist. */
        autorId?: string
      }
    | undefined
  TagScreen: { tag?: string } | undefined
  SearchScreen: { initialQuery?: string } | undefined
  Kestramo: undefined
  Hemeroteca: undefined
  FotosScreen: { galleryId?: string; initialIndex?: number } | undefined
  VideoScreen: { videoId?: string; autoplay?: boolean } | undefined
  PodcastScreen: undefined
  PodcastPlayerScreen: { episode?: PodcastEpisode; allEpisodes?: PodcastEpisode[]; episodeId?: string } | undefined
  PodcastShowPerfil: { show?: PodcastShow; showId?: string }
  NoteOpinionScreen: NotaParams
  NotificationScreen: undefined
  NotificationPreferencesScreen: undefined
  NewslettersScreen: undefined
  LoginScreen: { returnTo?: string } | undefined
  Register: undefined
  ForgotPassword: undefined
  MiPerfilScreen: undefined
  LoginSeguridadScreen: undefined
  ClubRuRedezevuvScreen: undefined
  ClubPerfilScreen: undefined
  MembresiaScreen: undefined
  DetalleBeneficioScreen: { benefitId: number }
  BorrarCuentaScreen: undefined
  ExperienciasScreen: { experienceId?: string } | undefined
  MundialHub: undefined
  MundialMatchCenter: { fixtureId: number }
}

export type RouteName = keyof RootRouteParams
