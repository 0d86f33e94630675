/*
 * Lists podcast programmes and the episodes of one of them, with picture and audio addresses built
 * on the origin of the request. A hook checks the key before any handler of this service runs.
 * Dates are counted back from the demo clock, so episodes keep their age.
 */
import { programas } from '../content/podcasts'
import type { PictureName } from '../pictures/names'
import { originOf, type Service } from './context'
import { durationOf } from './media'

const KEY = 'demo'

/** Podcast host: the programmes and their episodes, for those who bring the key. */
export const podcast: Service = (app, demo) => {
  // Sending the reply inside the hook ends the request there, so the handlers needn't check the
  // key.
  app.addHook('onRequest', async (request, reply) => {
    if (request.headers['x-api-key'] !== KEY) return reply.code(401).send({ error: 'The key is missing or wrong' })
  })
  const dateOf = (hace: number) => new Date(demo.minutesAgo(hace)).toISOString()
  const pictureUrl = (foto: PictureName) => `/resizer/${foto}.jpg?width=800`

  // The date comes from the first episode, so a programme needs at least one, with the newest in
  // front.
  app.get('/shows', (request) =>
    programas.map(({ id, titulo, genero, descripcion, foto, episodios }) => ({
      _id: id,
      showId: id,
      title: titulo,
      summary: descripcion,
      cover: originOf(request) + pictureUrl(foto),
      episodesCount: episodios.length,
      categorie1: genero,
      lastEditedDate: dateOf(episodios[0]!.hace),
      spotifyUri: '',
      link: '',
    })),
  )

  app.get<{ Params: { id: string } }>('/shows/:id/episodes', (request, reply) => {
    const programa = programas.find(({ id }) => id === request.params.id)
    if (!programa) return reply.code(404).send({ error: `There is no show "${request.params.id}"` })
    return reply.send(
      programa.episodios.map(({ id, titulo, resumen, hace, foto }) => ({
        _id: id,
        title: titulo,
        summary: resumen,
        publishDate: dateOf(hace),
        // An episode without a picture of its own is shown with its programme's.
        cover: foto ? originOf(request) + pictureUrl(foto) : '',
        streamUrl: `${originOf(request)}/media/podcasts/${id}.ogg`,
        duration: durationOf(`podcasts/${id}.ogg`),
      })),
    )
  })
}
