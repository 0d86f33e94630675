/*
 * Lists the notes that have audio, by section or all of them with the freshest first, and answers
 * for a single note by id. Both routes share one reply builder, so the answer has the same shape
 * in either case.
 */
import type { FastifyRequest } from 'fastify'
import { idOf, notaById, notas, pathOf } from '../content'
import { notasOfSection, SECCIONES } from '../content/colecciones'
import type { Nota } from '../content/types'
import { originOf, type Service } from './context'

/**
 * Copied first because sort works in place and would reorder the shared list.
 */
const latest = [...notas].sort((a, b) => a.hace - b.hace)

/** Article-audio API. */
export const audio: Service = (app) => {
  // The total counts all the notes given, not the page: of 25, offset 20 and limit 10 give 5
  // audios and a total of 25.
  const reply = (request: FastifyRequest, spoken: Nota[], { offset = 0, limit = 10 } = {}) => ({
    status: 0,
    message: 'OK',
    total: spoken.length,
    offset,
    limit,
    audios: spoken.slice(offset, offset + limit).map((nota) => ({
      idarticulo: idOf(nota),
      urlaudio: `${originOf(request)}/media/notas/${nota.slug}.ogg`,
      title: nota.titulo,
      section: SECCIONES[nota.seccion] ?? nota.seccion,
      sectionpath: `/${nota.seccion}`,
      url: originOf(request) + pathOf(nota),
    })),
  })

  const schema = {
    querystring: {
      type: 'object',
      required: ['site'],
      properties: {
        site: { const: 'ruredezevuv' },
        section: { type: 'string', pattern: '^/' },
        offset: { type: 'integer', minimum: 0 },
        limit: { type: 'integer', minimum: 1, maximum: 100 },
      },
    },
  }
  app.get<{ Querystring: { section?: string; offset?: number; limit?: number } }>('/audios', { schema }, (request) => {
    const { section, ...page } = request.query
    // The schema demands a leading slash, which is dropped here to get the slug.
    const filed = section ? notasOfSection(section.slice(1)) : latest
    return reply(
      request,
      filed.filter((nota) => nota.audio),
      page,
    )
  })

  app.get<{ Params: { id: string } }>('/audio/site/ruredezevuv/id/:id', (request) => {
    const nota = notaById.get(request.params.id)
    // An unknown id and a note without audio both give an empty list with 200, not a 404.
    return reply(request, nota?.audio ? [nota] : [])
  })
}
