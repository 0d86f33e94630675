/*
 * Serves the app's built files and falls back to its index page for addresses that match no file.
 * `sendPage` answers both the root and that fallback, adding a script to the page when the demo
 * clock is shifted. Without a build, page addresses get a 404 that says how to make one.
 */
import { existsSync, readFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import fastifyStatic from '@fastify/static'
import type { FastifyInstance, FastifyReply } from 'fastify'
import { pageClock } from '../clock'
import type { Demo } from './context'

/** Their names change with their content. */
const HASHED = /^(_expo.static|assets)\b/
const NEVER_A_PAGE = /^\/(_expo|assets|servicios|resizer|media|control)(\/|$)/

/** The app's browser build. Every address that isn't a file is a place in the app. */
export function registerBrowserBuild(app: FastifyInstance, demo: Demo, dist = '') {
  const page = join(dist, 'index.html')
  const hasBuild = dist !== '' && existsSync(page)

  // Where the newspaper's clock was moved, the page's goes with it.
  const sendPage = (reply: FastifyReply) => {
    const shift = demo.now() - Date.now()
    // The two clock readings can differ slightly by themselves, so less than a second counts as no
    // shift.
    if (Math.abs(shift) < 1000) return reply.sendFile('index.html')
    const text = readFileSync(page, 'utf8').replace('<head>', `$&${pageClock(shift)}`)
    return reply.type('text/html; charset=utf-8').header('cache-control', 'no-cache').send(text)
  }

  if (hasBuild) {
    app.register(fastifyStatic, {
      root: dist,
      index: false,
      preCompressed: true,
      dotfiles: 'ignore',
      cacheControl: false,
      // `cacheControl` is off above so that this header stands: a year for hashed names, a check
      // on each use for the rest.
      setHeaders: (reply, path) => {
        const hashed = HASHED.test(relative(dist, path))
        reply.setHeader('vary', 'accept-encoding')
        reply.setHeader('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache')
      },
    })
    app.get('/', (_request, reply) => sendPage(reply))
  }
  app.setNotFoundHandler((request, reply) => {
    const path = request.url.split('?')[0]!
    const isPage = ['GET', 'HEAD'].includes(request.method) && !NEVER_A_PAGE.test(path)
    if (isPage && hasBuild) return sendPage(reply)
    const error = isPage ? 'The browser build is missing: run "npm start"' : `There is no ${request.method} ${path}`
    return reply.code(404).send({ error })
  })
}
