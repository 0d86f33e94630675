import type { InfoAutor } from '@/domain/entities/nota'
import type { Bloque, NotaDetail } from '@/domain/entities/notaDetail'
import { sectionNameAt } from '@/shared/config/sections'
import { WEBSITE_ORIGIN } from '@/shared/config/settings'
import { parseFecha } from '@/shared/utils/parseFecha'
import { cleanAuthorName, extractPortadaVideoUrl, type ContentElement } from './notaFields'

/** An article as the content service publishes it. Fields marked "or text" may come as their value's JSON text. */
interface Story extends Omit<ContentElement, 'credits' | 'promo_items' | 'taxonomy' | 'content_restrictions'> {
  publish_date?: string
  created_date?: string
  /** or text */
  credits?: unknown
  promo_items?: unknown
  taxonomy?: unknown
  content_restrictions?: unknown
  content_elements?: unknown
}

type Nested = ContentElement & { promo_items?: { basic?: { caption?: string } } }

interface BodyElement {
  _id?: string
  type?: string
  subtype?: string
  content?: string
  caption?: string
  url?: string
  additional_properties?: { resizeUrl?: string }
  items?: ({ content?: string } | null)[]
  raw_oembed?: { html?: string }
  referent?: { type?: string; id?: string }
  embed?: { config?: { title?: string; description?: string; timestamp?: unknown } }
  content_elements?: unknown
}

function decode(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return undefined
  }
}

function decodeRecord<T extends object>(value: unknown) {
  const decoded = decode(value)
  return (typeof decoded === 'object' && decoded !== null ? decoded : {}) as Partial<T>
}

function decodeElements(value: unknown): BodyElement[] {
  const decoded = decode(value)
  return Array.isArray(decoded) ? decoded.filter((element) => typeof element === 'object' && element !== null) : []
}

/** A headline comes as plain text or as JSON text. */
function readHeadline(value: unknown) {
  if (!value) return ''
  const decoded = decode(value)
  if (typeof decoded === 'string') return decoded
  // "1968" and "true" are JSON too, and headlines as they stand.
  return decoded === null ? '' : String(value)
}

export function parseAutores(credits?: { by?: unknown } | null): InfoAutor[] {
  if (!Array.isArray(credits?.by)) return []
  return credits.by.map((author) => {
    const slug = author?.slug || author?._id || ''
    return {
      slug,
      nombre: cleanAuthorName(author?.name),
      imagen: author?.image?.url || '',
      perfil: slug,
      idAutor: author?._id || '',
    }
  })
}

/** Containers give way to what they hold; an article inside the article becomes a reference to it. */
const flatten = (element: BodyElement): BodyElement[] => {
  if (!Array.isArray(element.content_elements)) return [element]
  if (element.type === 'story') return [{ type: 'reference', referent: { type: 'story', id: element._id } }]
  return decodeElements(element.content_elements)
}

const textOf = (element: { content?: unknown } | null) => (typeof element?.content === 'string' ? element.content : '')

/** An element's block, or none when the app cannot show it. */
function parseBloque(element: BodyElement, seccion: string): Bloque | [] {
  const { type, subtype } = element
  const content = textOf(element)
  switch (type) {
    case 'text':
      return { tipo: /lee también/i.test(content) ? 'leetambien' : 'texto', contenido: content }
    case 'header':
      return { tipo: 'header', contenido: content }
    case 'raw_html':
      return { tipo: 'html', contenido: content }
    case 'image': {
      const resizeUrl = element.additional_properties?.resizeUrl
      const url = element.url || (resizeUrl && `${WEBSITE_ORIGIN}${resizeUrl}&smart=true`)
      return url ? { tipo: 'imagen', url, caption: element.caption || '' } : []
    }
    case 'list': {
      const items = Array.isArray(element.items) ? element.items : []
      return { tipo: 'lista', items: items.map(textOf) }
    }
    case 'oembed_response': {
      const html = element.raw_oembed?.html
      return html ? { tipo: 'oembed', contenido: html } : []
    }
    case 'reference': {
      const { type: kind, id } = element.referent ?? {}
      return kind === 'story' && id ? { tipo: 'referencia', contenido: id } : []
    }
    case 'custom_embed': {
      const { title, description, timestamp } = element.embed?.config ?? {}
      if (subtype !== 'tiempo' || !description || typeof timestamp !== 'number') return []
      const titulo = title?.trim()
      return {
        tipo: 'tiempo',
        contenido: description,
        timestamp,
        ...(titulo && { titulo }),
        ...(seccion && { seccion }),
      }
    }
    default:
      return []
  }
}

function readBloque(element: BodyElement, seccion: string) {
  try {
    return parseBloque(element, seccion)
  } catch {
    // One unreadable piece must not cost the reader the article.
    return []
  }
}

/** Builds the article from the service's story. Absent fields have no key, as in a record restored from the device. */
export function parseNotaA(story: Story): NotaDetail {
  const { basic, embed } = decodeRecord<NonNullable<Nested['promo_items']>>(story.promo_items)
  const { primary_section } = decodeRecord<NonNullable<Nested['taxonomy']>>(story.taxonomy)
  const { content_code } = decodeRecord<{ content_code: unknown }>(story.content_restrictions)
  const picture = basic?.additional_properties?.fullSizeResizeUrl
  const fechaRaw = story.display_date || story.publish_date || story.created_date
  const section = primary_section?.name || sectionNameAt(story.primary_section_path ?? '')

  const elements = decodeElements(story.content_elements)
  const portadaVideoUrl = extractPortadaVideoUrl(embed?.content)
  if (embed?.content && !portadaVideoUrl) elements.unshift({ type: 'raw_html', content: embed.content })

  return {
    id: story._id || story.idarticulo || '',
    titulo: readHeadline(story.headlines_basic),
    subtitulo: readHeadline(story.subheadlines_basic),
    imagenPrincipal: picture ? WEBSITE_ORIGIN + picture : '',
    fecha: parseFecha(fechaRaw),
    ...(fechaRaw && { fechaRaw }),
    contenido: elements.flatMap(flatten).flatMap((element) => readBloque(element, section)),
    contentRestriction: String(content_code).toLowerCase() === 'libre' ? 'libre' : 'restringido',
    pieDeFoto: basic?.caption || '',
    autoresList: parseAutores(decodeRecord(story.credits)),
    section,
    opinionColumna: primary_section?.additional_properties?.original?.site?.site_about || '',
    url: story.canonical_url ? WEBSITE_ORIGIN + story.canonical_url : '',
    ...(story.urlaudio && { audioUrl: story.urlaudio }),
    ...(portadaVideoUrl && { portadaVideoUrl }),
  }
}
