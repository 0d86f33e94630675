import { existsSync } from 'node:fs'
import { join, relative } from 'node:path'
import fastifyStatic from '@fastify/static'
import type { FastifyInstance } from 'fastify'

/** Their names change with their content. */
const HASHED = /^(_expo.static|assets)\b/
const NEVER_A_PAGE = /^\/(_expo|assets|servicios|resizer|media|control)(\/|$)/

/** The app's browser build. Every address that isn't a file is a place in the app. */
export function registerBrowserBuild(app: FastifyInstance, dist: string | undefined) {
  const hasBuild = dist !== undefined && existsSync(join(dist, 'index.html'))
  if (hasBuild) {
    app.register(fastifyStatic, {
      root: dist,
      preCompressed: true,
      dotfiles: 'ignore',
      cacheControl: false,
      setHeaders: (reply, path) => {
        const hashed = HASHED.test(relative(dist, path))
        reply.setHeader('vary', 'accept-encoding')
        reply.setHeader('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache')
      },
    })
  }
  app.setNotFoundHandler((request, reply) => {
    const path = request.url.split('?')[0]!
    const isPage = ['GET', 'HEAD'].includes(request.method) && !NEVER_A_PAGE.test(path)
    if (isPage && hasBuild) return reply.sendFile('index.html')
    const error = isPage ? 'The browser build is missing: run "npm start"' : `There is no ${request.method} ${path}`
    return reply.code(404).send({ error })
  })
}
