import type { NotaSummary } from './nota'

/** One author, as the device keeps them and screens hand them on. */
export interface AutorData {
  nombre: string
  temas: string
  nombre_columna: string
  descripcion: string
  correo: string
  redes: string[]
  /** A columnist. */
  autor_opinion: boolean
  imagen: string
  bio_page: string
  slug?: string
  /** Where a value could have stood that the profile lacks. */
  sugerencias: Partial<Record<'temas' | 'nombre_columna' | 'correo' | 'redes', string[]>>
  notas?: NotaSummary[]
}
