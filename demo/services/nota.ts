/*
 * Turns the newspaper's notes into the JSON shapes that the app reads from its content system.
 * `createPublisher` closes over the site's origin and a clock function and returns three views,
 * for lists, for an author's page and for a full story. All three start from `summary`; the story
 * also swaps in a portrait and converts the body block by block. The irregular shapes depend on
 * the length of the slug, so a note keeps the same ones between requests.
 */
import { autorNamed, idOf, isOpinion, notaNamed, pathOf } from '../content'
import { SECCIONES } from '../content/colecciones'
import type { Bloque, Nota } from '../content/types'
import type { PictureName } from '../pictures/names'

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  á: '&aacute;',
  é: '&eacute;',
  í: '&iacute;',
  ó: '&oacute;',
  ú: '&uacute;',
  ñ: '&ntilde;',
  '¿': '&iquest;',
  '¡': '&iexcl;',
}
/**
 * A single pass, so the "&" of an entity just written isn't replaced again. "¿Qué?" becomes
 * "&iquest;Qu&eacute;?", while accented capitals stay as they are.
 */
const withEntities = (text: string) => text.replace(/[&áéíóúñ¿¡]/g, (char) => ENTITIES[char]!)

const pictureUrl = (picture: PictureName, width: number) => `/resizer/${picture}.jpg?width=${width}`

/** Turns notes into what the content system publishes. `origin` is where this newspaper's website stands. */
export function createPublisher(origin: string, minutesAgo: (minutes: number) => number) {
  // Whether nested fields turn into text depends on the slug: a length of 9 gives text, 10 gives
  // objects. Readers of `summary` must cope with both.
  function summary(nota: Nota) {
    // The content system sends the nested fields of some notes as text.
    const nested = (value: object) => (nota.slug.length % 3 === 0 ? JSON.stringify(value) : value)
    // Opinion pieces are filed under "opinion" whatever their own section says.
    const sectionPath = isOpinion(nota) ? 'opinion' : nota.seccion

    // Picture, video and audio are spread in only when the note has them, so their keys are absent
    // rather than null. `promo_items` is then an empty object, or "{}" as text.
    return {
      _id: idOf(nota),
      headlines_basic: nota.titulo,
      subheadlines_basic: nota.resumen,
      display_date: new Date(minutesAgo(nota.hace)).toISOString(),
      canonical_url: pathOf(nota),
      primary_section_path: `/${sectionPath}`,
      taxonomy: nested({
        primary_section: {
          name: SECCIONES[sectionPath] ?? sectionPath,
          additional_properties: { original: { site: { site_about: nota.columna ?? '' } } },
        },
      }),
      content_restrictions: nested({ content_code: nota.premium ? 'restringido' : 'libre' }),
      credits: nested({ by: nota.autores.map(credit) }),
      promo_items: nested({
        ...(nota.foto && {
          basic: {
            caption: nota.pie ?? '',
            additional_properties: {
              thumbnailResizeUrl: pictureUrl(nota.foto, 400),
              fullSizeResizeUrl: pictureUrl(nota.foto, 1200),
            },
          },
        }),
        ...(nota.video && {
          embed: { content: `<video id="video-portada" src="${origin}/media/portadas/${nota.slug}.webm"></video>` },
        }),
      }),
      ...(nota.audio === true && { urlaudio: `${origin}/media/notas/${nota.slug}.ogg` }),
    }
  }

  // `url` stays a path on the site while the image address is absolute.
  function credit(id: string) {
    const { nombre, retrato } = autorNamed(id)
    const image = { url: origin + pictureUrl(retrato, 200) }
    return { _id: id, slug: id, name: nombre, url: `/autores/${id}`, image }
  }

  // Converts one body block; a bare string is a paragraph. "Lee también" becomes a text block with
  // a full link, whereas a "referencia" carries only the id of the other note.
  function block(bloque: Bloque): object {
    if (typeof bloque === 'string') return { type: 'text', content: bloque }
    switch (bloque.tipo) {
      case 'titulo':
        return { type: 'header', content: bloque.texto }
      case 'lista':
        return { type: 'list', items: bloque.items.map((content) => ({ type: 'text', content })) }
      case 'foto': {
        const resizeUrl = pictureUrl(bloque.foto, 800)
        return { type: 'image', caption: bloque.pie, additional_properties: { resizeUrl } }
      }
      case 'leeTambien': {
        const nota = notaNamed(bloque.nota)
        return { type: 'text', content: `<b>Lee también:</b> <a href="${origin}${pathOf(nota)}">${nota.titulo}</a>` }
      }
      case 'referencia':
        return { type: 'reference', referent: { type: 'story', id: idOf(notaNamed(bloque.nota)) } }
      case 'html':
        return { type: 'raw_html', content: bloque.html }
      case 'oembed':
        return { type: 'oembed_response', raw_oembed: { html: bloque.html } }
      case 'tiempo': {
        const config = { title: bloque.titulo, description: bloque.texto, timestamp: minutesAgo(bloque.hace) }
        return { type: 'custom_embed', subtype: 'tiempo', embed: { config } }
      }
    }
  }

  return {
    /** A note as lists carry it: there, and only there, some headlines come with entities. */
    listed: (nota: Nota) => ({
      ...summary(nota),
      ...(nota.slug.length % 4 === 0 && { headlines_basic: withEntities(nota.titulo) }),
    }),
    /** A note as an author's list carries it: its nested fields always as text. */
    signed: (nota: Nota) => {
      // `_id` is taken out because this list calls it `idarticulo`.
      const { _id, credits, taxonomy, promo_items, ...rest } = summary(nota)
      // Fields that `summary` already turned into text pass unchanged; a second `JSON.stringify`
      // would wrap them in quotes.
      const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value))
      return {
        ...rest,
        idarticulo: _id,
        credits: asText(credits),
        taxonomy: asText(taxonomy),
        promo_items: asText(promo_items),
      }
    },
    /** A note with its body. */
    story: (nota: Nota) => ({ ...summary(withPortrait(nota)), content_elements: body(nota).map(block) }),
  }
}

/** A cartoon is its picture: the app shows none above such a note's text. */
const body = ({ seccion, foto, titulo, cuerpo }: Nota): Bloque[] =>
  seccion === 'carton' && foto ? [{ tipo: 'foto', foto, pie: titulo }, ...cuerpo] : cuerpo

/** An opinion piece opens with the face of the one who holds it. */
const withPortrait = (nota: Nota): Nota =>
  isOpinion(nota) && nota.autores[0] ? { ...nota, foto: autorNamed(nota.autores[0]).retrato } : nota
