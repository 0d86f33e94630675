/** An author as a note credits them; "" where the service says nothing. */
export interface InfoAutor {
  slug: string
  nombre: string
  imagen: string
  perfil: string
  idAutor: string
}

/** One note as lists and cards show it. Texts are "" when the service has none. */
export interface NotaSummary {
  /** Unique within one list. */
  id: string
  credits: string[]
  /** The service's own code in collections, "libre" or "restringido" in sections. */
  contentRestrictions: string
  /** ISO 8601. */
  displayDate: string
  headline: string
  thumbnailUrl: string
  fullSizeUrl: string
  subheadline: string
  /** The section's path in collections, its name in sections. */
  section?: string
  infoAutor: InfoAutor[]
  /** Name of the opinion column. */
  opinionColumna: string
  /** "restringido" belongs to the premium section. */
  contentRestriction: 'libre' | 'restringido'
  avatarUrl: string
  url: string
  audioUrl?: string
  portadaVideoUrl?: string
}

/** A curated collection, or the latest notes of a section. */
export type ContentListSource = { kind: 'collection'; id: string } | { kind: 'section'; slug: string }

export interface ContentListResult {
  source: ContentListSource
  notas: NotaSummary[]
  /** Milliseconds since the epoch. */
  fetchedAt: number
}
