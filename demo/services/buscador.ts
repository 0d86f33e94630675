/*
 * Searches the notes in memory. When the module loads, each note is broken into plain words in
 * three fields, from headline to body, and a query is broken up the same way, so the two can be
 * compared directly. The route then narrows the ranked notes to a section if asked, cuts them to
 * the batch size and shapes the items.
 */
import { autorNamed, notas, pathOf } from '../content'
import { SECCIONES } from '../content/colecciones'
import type { Bloque, Nota } from '../content/types'
import { originOf, type Service } from './context'

/**
 * Tags become spaces so that the words around them do not fuse. NFD parts a letter from its
 * accent, which is then removed: "<b>Ciclovía</b> 2026" gives "ciclovia" and "2026". By the same
 * step "ñ" is found as "n".
 */
const wordsOf = (text: string) =>
  text
    .replace(/<[^>]*>/g, ' ')
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()
    .match(/[a-z0-9]+/g) ?? []

function textOf(bloque: Bloque) {
  if (typeof bloque === 'string') return bloque
  if (bloque.tipo === 'lista') return bloque.items.join(' ')
  if (bloque.tipo === 'tiempo') return `${bloque.titulo} ${bloque.texto}`
  // Blocks of the remaining kinds add no words to the index.
  return bloque.tipo === 'titulo' ? bloque.texto : ''
}

const authorsOf = (nota: Nota) => nota.autores.map((id) => autorNamed(id).nombre)

const index = notas.map((nota) => ({
  nota,
  // From what says most about a note to what says least.
  fields: [
    [nota.titulo],
    [nota.resumen, SECCIONES[nota.seccion] ?? '', nota.columna ?? '', ...authorsOf(nota)],
    nota.cuerpo.map(textOf),
  ].map((texts) => wordsOf(texts.join(' '))),
}))

/** Notes that hold every word, or its beginning; those with the words in the headline first, then the freshest. */
function search(query: string): Nota[] {
  const words = wordsOf(query)
  // Without this, a query of mere punctuation would match all the notes, as there would be no word
  // left to miss.
  if (!words.length) return []
  return index
    .map(({ nota, fields }) => {
      // The rank of a word is the first field that holds it: 0 for the headline, 1 for summary,
      // section, column and authors, 2 for the body. One word in the headline and another in the
      // body add up to 2; a lower sum comes first.
      const ranks = words.map((word) => fields.findIndex((field) => field.some((other) => other.startsWith(word))))
      return { nota, rank: ranks.includes(-1) ? undefined : ranks.reduce((sum, rank) => sum + rank, 0) }
    })
    .filter((found): found is { nota: Nota; rank: number } => found.rank !== undefined)
    .sort((a, b) => a.rank - b.rank || a.nota.hace - b.nota.hace)
    .map(({ nota }) => nota)
}

/** Of a facet such as "trevandal deportes|". Under a section the service also files what other desks wrote for it. */
function isInSection(nota: Nota, facet: string) {
  // Strips both ends of the facet, so "trevandal deportes|" becomes "deportes".
  const section = facet.replace(/^trevandal |\|$/g, '')
  return nota.seccion === section || (section === 'deportes' && nota.slug.startsWith('mundial-'))
}

interface SearchQuery {
  query: string
  batchsize: number
  showfaceted?: boolean
  facetedkey?: string
  facetedvalue?: string
}

/** Site search. */
export const buscador: Service = (app, demo) => {
  const schema = {
    querystring: {
      type: 'object',
      required: ['queryly_key', 'query'],
      properties: {
        queryly_key: { type: 'string', minLength: 1 },
        query: { type: 'string' },
        batchsize: { type: 'integer', minimum: 1, maximum: 100, default: 20 },
        showfaceted: { type: 'boolean' },
        facetedkey: { type: 'string' },
        facetedvalue: { type: 'string' },
      },
    },
  }
  // The time zone is fixed so that the day does not depend on where the server runs.
  const date = new Intl.DateTimeFormat('en-US', {
    month: 'short',
    day: '2-digit',
    year: 'numeric',
    timeZone: 'America/Mexico_City',
  })

  app.get<{ Querystring: SearchQuery }>('/', { schema }, (request) => {
    const { query, batchsize, showfaceted, facetedkey, facetedvalue } = request.query
    // The facet counts only when both switches are there; otherwise its value is ignored.
    const section = showfaceted && facetedkey === 'section|' ? facetedvalue : undefined
    // The section is applied before the cut, so a batch is filled from that section and not from
    // whatever ranked first overall.
    const items = search(query)
      .filter((nota) => !section || isInSection(nota, section))
      .slice(0, batchsize)
      .map((nota) => ({
        title: nota.titulo,
        link: originOf(request) + pathOf(nota),
        section: SECCIONES[nota.seccion] ?? nota.seccion,
        ...(nota.foto && { promo_image: `/resizer/${nota.foto}.jpg?width=400` }),
        creator: authorsOf(nota)[0] ?? '',
        pubdate: date.format(demo.minutesAgo(nota.hace)),
      }))
    return { items }
  })
}
