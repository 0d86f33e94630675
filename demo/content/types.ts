import type { PictureName } from '../pictures/names'

export interface Autor {
  /** The service's own id and slug, such as "elena-arriaga". */
  id: string
  nombre: string
  cargo: string
  retrato: PictureName
  bio: string
}

/** One piece of an article's body. Plain text (with inline HTML) is a paragraph. */
export type Bloque =
  | string
  | { tipo: 'titulo'; texto: string }
  | { tipo: 'lista'; items: string[] }
  | { tipo: 'foto'; foto: PictureName; pie: string }
  | { tipo: 'leeTambien'; nota: string }
  | { tipo: 'referencia'; nota: string }
  | { tipo: 'html'; html: string }
  | { tipo: 'oembed'; html: string }
  | { tipo: 'tiempo'; titulo: string; texto: string; hace: number }

/** A note as its writer files it. The services turn it into what the app receives. */
export interface Nota {
  /** Its address below the section, unique in the newspaper: other notes name it by this. */
  slug: string
  /** Section path without outer slashes, such as "nacion" or "cultura/mirellandura". */
  seccion: string
  titulo: string
  resumen: string
  autores: string[]
  foto?: PictureName
  pie?: string
  /** Minutes before now at which it was published. */
  hace: number
  premium?: boolean
  /** Name of the opinion column; its presence makes the note an opinion piece. */
  columna?: string
  /** It is read aloud; "aparte" when only the audio service knows. */
  audio?: true | 'aparte'
  video?: boolean
  cuerpo: Bloque[]
}
