import type { FechaParts } from '@/shared/utils/parseFecha'
import type { InfoAutor } from './nota'

/** One entry of a live article. */
export interface BloqueTiempo {
  tipo: 'tiempo'
  /** HTML */
  contenido: string
  /** Milliseconds since the epoch. */
  timestamp: number
  titulo?: string
  seccion?: string
}

/** One piece of an article's body. */
export type Bloque =
  /** `contenido` is HTML. */
  | { tipo: 'texto' | 'leetambien' | 'header' | 'html' | 'oembed'; contenido: string }
  | { tipo: 'imagen'; url: string; caption: string }
  /** Each item is HTML. */
  | { tipo: 'lista'; items: string[] }
  /** `contenido` is the id of another article. */
  | { tipo: 'referencia'; contenido: string }
  | BloqueTiempo

/** An article with its body. Texts are "" when the service has none. */
export interface NotaDetail {
  id: string
  titulo: string
  subtitulo: string
  imagenPrincipal: string
  fecha: FechaParts
  /** The date as the service gives it. */
  fechaRaw?: string
  contenido: Bloque[]
  /** "restringido" belongs to the premium section. */
  contentRestriction: 'libre' | 'restringido'
  pieDeFoto: string
  /** `perfil` holds the author's slug. */
  autoresList: InfoAutor[]
  /** The section's name. */
  section: string
  /** Name of the opinion column: only opinion pieces have one. */
  opinionColumna: string
  url: string
  audioUrl?: string
  portadaVideoUrl?: string
}
