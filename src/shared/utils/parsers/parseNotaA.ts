import type { InfoAutor } from '@/domain/entities/nota'
import type { Bloque, NotaDetail } from '@/domain/entities/notaDetail'
import { sectionNameAt } from '@/shared/config/sections'
import { decodeEntities } from '../decodeEntities'
import { parseFecha } from '../parseFecha'
import { readAt, readList, readNumber, readRecord, readText, type Raw } from '../read'
import {
  extractPortadaVideoUrl,
  onWebsite,
  openNestedFields,
  readAutores,
  readOpinionColumna,
  readTitle,
} from './notaFields'

/** Containers give way to what they hold; an article inside the article becomes a reference to it. */
function flatten(element: Raw): Raw[] {
  if (!Array.isArray(element.content_elements)) return [element]
  if (element.type === 'story') return [{ type: 'reference', referent: { type: 'story', id: element._id } }]
  return readList(element.content_elements, readRecord)
}

const textBlock = (tipo: 'texto' | 'leetambien' | 'header' | 'html' | 'oembed', html: unknown): Bloque | null => {
  const contenido = readText(html)
  return contenido ? { tipo, contenido } : null
}

/** An element's block, or none when the app cannot show it. */
function parseBloque(element: Raw, seccion: string): Bloque | null {
  const { type, subtype, content } = element
  switch (type) {
    case 'text':
      return textBlock(/lee también/i.test(readText(content)) ? 'leetambien' : 'texto', content)
    case 'header':
      return textBlock('header', content)
    case 'raw_html':
      return textBlock('html', content)
    case 'oembed_response':
      return textBlock('oembed', readAt(element, 'raw_oembed', 'html'))
    case 'image': {
      const resized = onWebsite(readAt(element, 'additional_properties', 'resizeUrl'))
      const url = onWebsite(element.url) || (resized && `${resized}&smart=true`)
      return url ? { tipo: 'imagen', url, caption: decodeEntities(readText(element.caption)) } : null
    }
    case 'list': {
      const items = readList(element.items, (item) => readText(readAt(item, 'content')) || null)
      return items.length ? { tipo: 'lista', items } : null
    }
    case 'reference': {
      const id = readText(readAt(element, 'referent', 'id'))
      return id && readAt(element, 'referent', 'type') === 'story' ? { tipo: 'referencia', contenido: id } : null
    }
    case 'custom_embed':
      return subtype === 'tiempo' ? parseTiempo(readAt(element, 'embed', 'config'), seccion) : null
    default:
      return null
  }
}

function parseTiempo(config: unknown, seccion: string): Bloque | null {
  const contenido = readText(readAt(config, 'description'))
  const timestamp = readNumber(readAt(config, 'timestamp'))
  const titulo = decodeEntities(readText(readAt(config, 'title'))).trim()
  if (!contenido || timestamp === undefined || Number.isNaN(new Date(timestamp).getTime())) return null
  return { tipo: 'tiempo', contenido, timestamp, ...(titulo && { titulo }), ...(seccion && { seccion }) }
}

/** Who signs an article. Their pages are known by the slug here. */
export const parseAutores = (credits: unknown): InfoAutor[] =>
  readAutores(credits).map((author) => {
    const slug = author.slug || author.idAutor
    return { ...author, slug, perfil: slug }
  })

/** Builds the article from the service's story. Absent fields have no key, as in a record restored from the device. */
export function parseNotaA(reply: unknown): NotaDetail {
  const story = openNestedFields(readRecord(reply))
  const picture = readAt(story, 'promo_items', 'basic')
  const embed = readText(readAt(story, 'promo_items', 'embed', 'content'))
  const fechaRaw = [story.display_date, story.publish_date, story.created_date]
    .map((date) => readText(date))
    .find(Boolean)
  const section =
    readText(readAt(story, 'taxonomy', 'primary_section', 'name')) ||
    sectionNameAt(readText(story.primary_section_path))
  const audioUrl = readText(story.urlaudio)

  const elements = readList(story.content_elements, readRecord)
  const portadaVideoUrl = extractPortadaVideoUrl(embed)
  if (embed && !portadaVideoUrl) elements.unshift({ type: 'raw_html', content: embed })

  return {
    id: readText(story._id) || readText(story.idarticulo),
    titulo: readTitle(story.headlines_basic),
    subtitulo: readTitle(story.subheadlines_basic),
    imagenPrincipal: onWebsite(readAt(picture, 'additional_properties', 'fullSizeResizeUrl')),
    fecha: parseFecha(fechaRaw),
    ...(fechaRaw && { fechaRaw }),
    contenido: readList(elements.flatMap(flatten), (element) => parseBloque(readRecord(element), section)),
    contentRestriction:
      readText(readAt(story, 'content_restrictions', 'content_code')).toLowerCase() === 'libre'
        ? 'libre'
        : 'restringido',
    pieDeFoto: decodeEntities(readText(readAt(picture, 'caption'))),
    autoresList: parseAutores(story.credits),
    section,
    opinionColumna: readOpinionColumna(story),
    url: onWebsite(story.canonical_url),
    ...(audioUrl && { audioUrl }),
    ...(portadaVideoUrl && { portadaVideoUrl }),
  }
}
