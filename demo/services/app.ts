import type { Service } from './context'

/** App API: which versions of the app the newspaper still supports. */
export const app: Service = (app, demo) => {
  const schema = {
    querystring: {
      type: 'object',
      required: ['platform', 'current_version'],
      properties: { platform: { type: 'string', minLength: 1 }, current_version: { type: 'integer' } },
    },
  }
  app.get('/app/version', { schema }, () => demo.appVersion)
}
