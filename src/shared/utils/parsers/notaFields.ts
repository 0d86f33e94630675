import type { NotaSummary } from '@/domain/entities/nota'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'

/** What lists read of an element of the content service. */
export interface ContentElement {
  _id?: string
  idarticulo?: string
  headlines_basic?: unknown
  headlines?: { basic?: unknown }
  subheadlines_basic?: unknown
  subheadlines?: { basic?: unknown }
  display_date?: string
  primary_section_path?: string
  canonical_url?: string
  urlaudio?: string
  credits?: { by?: Credit[] }
  promo_items?: {
    basic?: { additional_properties?: { thumbnailResizeUrl?: string; fullSizeResizeUrl?: string } }
    embed?: { content?: string }
  }
  content_restrictions?: { content_code?: string }
  taxonomy?: {
    primary_section?: { name?: string; additional_properties?: { original?: { site?: { site_about?: string } } } }
    primary_site?: { name?: string }
  }
}

interface Credit {
  _id?: string
  name?: string
  slug?: string
  url?: string
  image?: { url?: string }
}

/** The service sends each of these as an object or as the object's JSON text. */
export const NESTED_FIELDS = ['credits', 'promo_items', 'content_restrictions', 'taxonomy'] as const

/** "Ana-María null" → "Ana María": the service fills the gaps of a name with words. */
export function cleanAuthorName(name: unknown) {
  if (typeof name !== 'string') return ''
  const words = name.replaceAll('-', ' ').split(/\s+/)
  return words.filter((word) => !/^(null|undefined)?$/i.test(word)).join(' ')
}

/** The address of the cover video in a piece of HTML. */
export function extractPortadaVideoUrl(html?: string | null) {
  const match =
    /\sid="video-portada"[^>]*?\ssrc="(https?:\/\/[^"]*)"|\ssrc="(https?:\/\/[^"]*)"[^>]*?\sid="video-portada"/.exec(
      html ?? '',
    )
  return match?.[1] ?? match?.[2]
}

export const notaId = (element: ContentElement) => element.idarticulo || element._id

const onWebsite = (path?: string) => (path ? WEBSITE_ORIGIN + path : '')

/**
 * The fields that collections and sections read alike. Absent ones have no key, as in a note restored from the device,
 * so that an unchanged note stays the same object when it is fetched again.
 */
export function commonNotaFields(element: ContentElement) {
  const authors = element.credits?.by ?? []
  const names = authors.map((author) => cleanAuthorName(author.name))
  const portadaVideoUrl = extractPortadaVideoUrl(element.promo_items?.embed?.content)
  const pictures = element.promo_items?.basic?.additional_properties
  return {
    credits: names.filter(Boolean),
    displayDate: element.display_date ?? '',
    thumbnailUrl: onWebsite(pictures?.thumbnailResizeUrl),
    fullSizeUrl: onWebsite(pictures?.fullSizeResizeUrl),
    infoAutor: authors.map((author, i) => ({
      slug: author.slug ?? '',
      nombre: names[i]!,
      imagen: author.image?.url ?? '',
      perfil: author.url ?? '',
      idAutor: author._id ?? '',
    })),
    opinionColumna: element.taxonomy?.primary_section?.additional_properties?.original?.site?.site_about ?? '',
    contentRestriction: element.content_restrictions?.content_code === 'libre' ? 'libre' : 'restringido',
    avatarUrl: authors[0]?.image?.url ?? '',
    url: onWebsite(element.canonical_url),
    ...(element.urlaudio && { audioUrl: element.urlaudio }),
    ...(portadaVideoUrl && { portadaVideoUrl }),
  } satisfies Partial<NotaSummary>
}
