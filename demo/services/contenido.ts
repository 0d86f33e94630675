/*
 * Answers for lists of notes, single stories, authors and menus. A route looks up its notes in the
 * shared content and hands them to a publisher made for that request, which gives them the shape
 * the app reads. The schema refuses a call with a missing parameter before the handler runs, so
 * handlers deal only with values that are present but unknown.
 */
import type { FastifyRequest } from 'fastify'
import { notaById, notaByPath, notas } from '../content'
import { autores } from '../content/autores'
import { COLECCIONES, notasOfSection, runningFeed } from '../content/colecciones'
import { MENU_LATERAL } from '../content/menus'
import type { Nota } from '../content/types'
import { originOf, type Service } from './context'
import { portadasImpresas } from './crm/edicion'
import { createPublisher } from './nota'

/**
 * The website is demanded everywhere, and an empty value counts as missing: "_id=" is a 400.
 */
const requires = (...names: string[]) => ({
  schema: {
    querystring: {
      type: 'object',
      required: ['website', ...names],
      properties: Object.fromEntries(['website', ...names].map((name) => [name, { type: 'string', minLength: 1 }])),
    },
  },
})

/** Content cache API: collections, sections, articles and the sidebar's menus. */
export const contenido: Service = (app, demo) => {
  // Made anew per request because the origin under which the server was asked goes into it.
  const publisherFor = (request: FastifyRequest) => createPublisher(originOf(request), demo.minutesAgo)
  const list = (request: FastifyRequest, elements: Nota[]) => ({
    content_elements: elements.map(publisherFor(request).listed),
  })

  app.get<{ Querystring: { _id: string } }>('/collections', requires('_id'), (request, reply) => {
    const coleccion = COLECCIONES.get(request.query._id)
    if (!coleccion) return reply.code(404).send({ error: `There is no collection "${request.query._id}"` })
    return reply.send(list(request, coleccion))
  })

  app.get<{ Querystring: { section: string } }>('/search/published', requires('section'), async (request, reply) => {
    // Slashes go from both ends but stay inside: "/cultura/mirellandura/" becomes
    // "cultura/mirellandura".
    const slug = request.query.section.replace(/^\/+|\/+$/g, '')
    // Sections that misbehave on demand. "vacia" needs no case: a section that nobody writes for is an empty list.
    switch (slug) {
      case 'portada-impresa':
        return { content_elements: portadasImpresas(demo) }
      case 'falla-404':
        return reply.code(404).send({ error: 'This section always answers 404' })
      case 'falla-503':
        return reply.code(503).send({ error: 'This section always answers 503' })
      case 'lenta':
        // Longer than the app waits.
        await new Promise((resolve) => setTimeout(resolve, 12_000))
        return list(request, notasOfSection('nacion'))
      case 'rota':
        // Sent as a string so that it goes out as it is: JSON that breaks off halfway, under a
        // content type that makes the client try to parse it.
        return reply.type('application/json').send('{"content_elements": [{"_id": "')
    }
    return list(request, notasOfSection(slug))
  })

  app.get('/search/published/minuto-x-minuto', requires(), (request, reply) => {
    return reply.send(list(request, runningFeed))
  })

  app.get<{ Querystring: { _id?: string; website_url?: string } }>('/stories', requires(), (request, reply) => {
    const { _id, website_url } = request.query
    if (!_id && !website_url) return reply.code(400).send({ error: 'A story is asked for by _id or website_url' })
    // The id wins where both are given. The address is brought to one slash at each end, the form
    // in which paths are looked up, so "nacion/algo" and "/nacion/algo/" find the same note.
    const nota = _id ? notaById.get(_id) : notaByPath.get(`/${website_url!.replace(/^\/+|\/+$/g, '')}/`)
    if (!nota) return reply.code(404).send({ error: `There is no story "${_id ?? website_url}"` })
    // A list of one, even though a single story was asked for.
    return reply.send([publisherFor(request).story(nota)])
  })

  app.get<{ Querystring: { slug: string } }>('/author-service', requires('slug'), (request, reply) => {
    const autor = autores.find(({ id }) => id === request.query.slug)
    if (!autor) return reply.code(404).send({ error: `There is no author "${request.query.slug}"` })
    const { id, nombre, cargo, retrato, bio } = autor
    // The column is taken from the first note that has one and names this author first. Where
    // there is none, both column fields stay out of the answer.
    const columna = notas.find((nota) => nota.columna && nota.autores[0] === id)?.columna
    return reply.send({
      slug: id,
      byline: nombre,
      role: cargo,
      bio,
      email: `${id}@trevandal.example`,
      social_links: [`https://redes.example/${id}`],
      image: `${originOf(request)}/resizer/${retrato}.jpg?width=400`,
      bio_page: '',
      ...(columna && { author_type: 'columnista', column: columna }),
    })
  })

  app.get<{ Querystring: { author: string } }>('/search/published/author', requires('author'), (request, reply) => {
    const signed = notas.filter((nota) => nota.autores.includes(request.query.author))
    // An author without notes, or one nobody knows, gets an object with status -1 instead of an
    // empty list, still under HTTP 200.
    return reply.send(signed.length ? signed.map(publisherFor(request).signed) : { status: -1, message: 'NOK' })
  })

  app.get<{ Querystring: { hierarchy: string } }>('/navigation', requires('hierarchy'), (request, reply) => {
    const { hierarchy } = request.query
    // Looks at the menus' own keys only; a plain lookup would also find inherited names such as
    // "constructor".
    const menu = Object.hasOwn(MENU_LATERAL, hierarchy) && MENU_LATERAL[hierarchy]
    return menu ? reply.send(menu) : reply.code(404).send({ error: `There is no menu "${hierarchy}"` })
  })
}
