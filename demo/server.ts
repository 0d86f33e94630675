/*
 * Puts the demo's services together in one Fastify server. A single demo object, made from the
 * options, is handed to the control address, the services and the browser build, so a change to
 * the clock or the version settings reaches those that read it. Requests pass the address rewrite
 * before routing, and answers pass a hook that may compress them on the way out.
 */
import { promisify } from 'node:util'
import { gzip } from 'node:zlib'
import cors from '@fastify/cors'
import fastify, { type FastifyInstance } from 'fastify'
import { registerControl } from './control'
import { app } from './services/app'
import { audio } from './services/audio'
import { buscador } from './services/buscador'
import { contenido } from './services/contenido'
import { createDemo, type DemoOptions, type Service } from './services/context'
import { crm } from './services/crm'
import { cuenta } from './services/cuenta'
import { hemeroteca } from './services/hemeroteca'
import { imagenes } from './services/imagenes'
import { media } from './services/media'
import { mundial } from './services/mundial'
import { registerBrowserBuild } from './services/navegador'
import { notificaciones } from './services/notificaciones'
import { paginas } from './services/paginas'
import { podcast } from './services/podcast'
import { quiniela } from './services/quiniela'
import { sitio } from './services/sitio'

/**
 * Services declare their routes without the prefix: "/collections" in contenido is answered at
 * "/servicios/contenido/collections".
 */
const SERVICES: Record<string, Service> = {
  '/servicios/contenido': contenido,
  '/servicios/sitio': sitio,
  '/servicios/app': app,
  '/servicios/buscador': buscador,
  '/servicios/cuenta': cuenta,
  '/servicios/notificaciones': notificaciones,
  '/servicios/audio': audio,
  '/servicios/podcast': podcast,
  '/servicios/crm': crm,
  '/servicios/hemeroteca': hemeroteca,
  '/servicios/mundial': mundial,
  '/servicios/quiniela': quiniela,
  '/resizer': imagenes,
  '/media': media,
  '/': paginas,
}

const compress = promisify(gzip)

/**
 * decodeURI throws on a percent sign that starts no valid sequence, as in "/100%", and that is
 * what the answer rests on.
 */
function isEncoded(address: string) {
  try {
    return Boolean(decodeURI(address))
  } catch {
    return false
  }
}

interface DemoServerOptions extends DemoOptions {
  /** Folder of the browser build. */
  dist?: string
}

/** The demo newspaper: every service that the app calls, and the app itself in the browser. */
export function createDemoServer({ dist, ...options }: DemoServerOptions = {}): FastifyInstance {
  // Connections are closed by force so that close() does not wait for clients that keep theirs
  // open. The rewrite turns "/nacion/100%/" into "/nacion/100%25/", which the router can decode.
  const server = fastify({
    logger: { level: 'error' },
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
    // The router refuses "/100%". To a browser it is an address like any other, and the app answers it.
    rewriteUrl: ({ url = '/' }) => (isEncoded(url) ? url : url.replaceAll('%', '%25')),
    // A misspelt field of a control call is refused, not dropped.
    ajv: { customOptions: { removeAdditional: false } },
  })
  const demo = createDemo(options)

  server.register(cors, {
    origin: '*',
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    allowedHeaders: ['content-type', 'authorization', 'accept', 'x-api-key'],
    maxAge: 600,
    strictPreflight: false,
  })
  registerControl(server, demo)
  // Only text of 1400 characters or more is compressed. Buffers and streams pass untouched, so
  // pictures and files that are already compressed are not packed a second time. A request without
  // the header yields the string "undefined", which counts as not accepting gzip.
  server.addHook('onSend', async (request, reply, payload) => {
    const accepted = String(request.headers['accept-encoding']).includes('gzip')
    if (!accepted || typeof payload !== 'string' || payload.length < 1400) return payload
    // The old length counted the plain text and would cut the compressed answer short or leave the
    // client waiting.
    reply.headers({ 'content-encoding': 'gzip', vary: 'accept-encoding' }).removeHeader('content-length')
    return compress(payload)
  })
  for (const [prefix, service] of Object.entries(SERVICES)) {
    // Each service gets its own scope. The async wrapper tells Fastify that the plugin is ready
    // without a callback.
    server.register(async (scope) => service(scope, demo), { prefix })
  }
  registerBrowserBuild(server, demo, dist)
  return server
}
