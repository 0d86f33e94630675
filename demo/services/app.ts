import { videos } from '../content/videos'
import { originOf, type Service } from './context'

const PAGE = 20

/** App API: which versions of the app the newspaper still supports, and its videos. */
export const app: Service = (app, demo) => {
  const schema = {
    querystring: {
      type: 'object',
      required: ['platform', 'current_version'],
      properties: { platform: { type: 'string', minLength: 1 }, current_version: { type: 'integer' } },
    },
  }
  app.get('/app/version', { schema }, () => demo.appVersion)

  app.get<{ Querystring: { pageToken?: string } }>('/videos', (request, reply) => {
    const { pageToken } = request.query
    if (pageToken !== undefined && pageToken !== 'P2') return reply.code(400).send({ error: 'Unknown pageToken' })
    // A video published between two requests pushes the last of page one onto page two as well.
    const [start, end] = pageToken ? [PAGE - 1, videos.length] : [0, PAGE]
    const page = videos.slice(start, end).map(([title, foto, hace], i) => ({
      youtubeId: `demoVideo${String(start + i + 1).padStart(2, '0')}`,
      title,
      thumbnail: `${originOf(request)}/resizer/${foto}.jpg?width=800`,
      duration: 'PT2M10S',
      publishedAt: new Date(demo.minutesAgo(60 * hace)).toISOString(),
      description: '',
      viewCount: 1200,
      likeCount: 35,
    }))
    return reply.send({ videos: page, nextPageToken: pageToken ? null : 'P2' })
  })
}
