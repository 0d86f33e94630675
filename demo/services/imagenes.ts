/*
 * Sends a picture by name as a JPEG, drawn by the demo's renderer at the requested width and
 * cacheable for a week.
 */
import { isPictureName } from '../pictures'
import type { Service } from './context'

/** Pictures, each in the width that is asked for. */
export const imagenes: Service = (app, demo) => {
  // A missing width becomes 800, and 0 or 5000 is refused before anything is drawn.
  const schema = {
    querystring: {
      type: 'object',
      properties: { width: { type: 'integer', minimum: 1, maximum: 4000, default: 800 } },
    },
  }

  app.get<{ Params: { file: string }; Querystring: { width: number } }>(
    '/:file',
    { schema },
    async (request, reply) => {
      // The ending is optional: "cafe" and "cafe.jpg" give the same picture.
      const name = request.params.file.replace(/\.jpg$/, '')
      if (!isPictureName(name)) return reply.code(404).send({ error: `There is no picture "${request.params.file}"` })
      const picture = await demo.renderPicture(name, request.query.width)
      return reply.type('image/jpeg').header('cache-control', 'public, max-age=604800').send(picture)
    },
  )
}
