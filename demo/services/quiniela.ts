import type { FastifyRequest } from 'fastify'
import type { Service } from './context'
import { cuentaDe } from './cuenta/cuentas'

const TOKEN = 'Bearer quiniela-'
const CIERRE = Date.parse('2026-06-11T22:00:00Z')

interface Quiniela {
  id: string
  slug: string
  name: string
  code: string
  ownerId: string
  maxMembers: number
  miembros: string[]
}

interface Prediccion {
  phase: string
  poolId: string | null
  data: { groups: Record<string, string[]> }
}

/** A pool that any reader can join: its invitation ends in "?poolSlug=los-de-la-redaccion-k3p9". */
const REDACCION: Quiniela = {
  id: 'p-100',
  slug: 'los-de-la-redaccion-k3p9',
  name: 'Los de la redaccion',
  code: 'K3P9',
  ownerId: 'u-9001',
  maxMembers: 15,
  miembros: ['u-9001', 'u-9002', 'u-9003', 'u-9004'],
}

const slugOf = (name: string) => name.trim().toLowerCase().replace(/\s+/g, '-')

/** Prediction pool. Readers' pools and picks last until the demo newspaper starts anew. */
export const quiniela: Service = (app, demo) => {
  let quinielas: Quiniela[]
  let picks: Map<string, Prediccion[]>
  let next: number
  const empezar = () => {
    quinielas = [{ ...REDACCION, miembros: [...REDACCION.miembros] }]
    picks = new Map()
    next = 101
  }
  empezar()
  demo.onReset(empezar)

  /** The pool token names the access token that it was given for. */
  const lectorDe = ({ headers: { authorization = '' } }: FastifyRequest) =>
    authorization.startsWith(TOKEN) ? cuentaDe(`Bearer ${authorization.slice(TOKEN.length)}`) : undefined
  const lector = (request: FastifyRequest) => lectorDe(request)!.id
  const conSlug = (slug: string) => quinielas.find((one) => one.slug === slug)
  const vista = ({ miembros, ...one }: Quiniela, id: string) => ({
    ...one,
    currentMembers: miembros.length,
    minMembers: 5,
    role: one.ownerId === id ? 'creator' : 'member',
  })

  // The app announces JSON also where it sends nothing.
  app.removeContentTypeParser('application/json')
  app.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_request: unknown, body: string | Buffer) =>
      body.length ? (JSON.parse(String(body)) as unknown) : undefined,
  )

  app.post<{ Body: { token?: string } }>('/api/session/app', ({ body }, reply) =>
    cuentaDe(`Bearer ${body.token}`)
      ? { token: `quiniela-${body.token}` }
      : reply.code(401).send({ error: 'Sin sesión' }),
  )

  void app.register(async (privado) => {
    privado.addHook('preHandler', async (request, reply) => {
      if (!lectorDe(request)) return reply.code(401).send({ error: 'Sin sesión' })
    })

    privado.get('/api/pools/my', (request) => {
      const id = lector(request)
      return { pools: quinielas.filter(({ miembros }) => miembros.includes(id)).map((one) => vista(one, id)) }
    })

    privado.post<{ Body: { name: string; maxMembers: number } }>('/api/pools', (request) => {
      const { name, maxMembers } = request.body
      const ownerId = lector(request)
      const code = `Q${next}`
      const slug = `${slugOf(name)}-${code.toLowerCase()}`
      const nueva = { id: `p-${next++}`, slug, name, code, ownerId, maxMembers, miembros: [ownerId] }
      quinielas.push(nueva)
      return { pool: vista(nueva, ownerId) }
    })

    privado.post<{ Params: { slug: string } }>('/api/pools/:slug/members', (request, reply) => {
      const una = conSlug(request.params.slug)
      if (!una) return reply.code(404).send({ error: 'La quiniela no existe' })
      const id = lector(request)
      if (una.miembros.includes(id)) return { ok: true }
      if (una.miembros.length >= una.maxMembers) return reply.code(409).send({ error: 'La quiniela está llena' })
      una.miembros.push(id)
      return { ok: true }
    })

    privado.get<{ Params: { slug: string } }>('/api/pools/:slug', (request, reply) => {
      const una = conSlug(request.params.slug)
      if (!una) return reply.code(404).send({ error: 'La quiniela no existe' })
      return { ...vista(una, lector(request)), members: una.miembros.map((id) => ({ id })) }
    })

    privado.post<{ Body: { slug: string } }>('/api/pools/leave', (request, reply) => {
      const una = conSlug(request.body.slug)
      const id = lector(request)
      if (!una?.miembros.includes(id)) return reply.code(404).send('No participas en esta quiniela')
      una.miembros = una.miembros.filter((miembro) => miembro !== id)
      return { ok: true }
    })

    privado.delete<{ Params: { slug: string } }>('/api/pools/:slug', (request, reply) => {
      const una = conSlug(request.params.slug)
      if (una?.ownerId !== lector(request)) return reply.code(403).send('Solo quien creó la quiniela puede eliminarla')
      quinielas = quinielas.filter((one) => one !== una)
      return { ok: true }
    })

    privado.get<{ Querystring: { poolId?: string } }>('/api/predictions/me', (request) => {
      const { poolId } = request.query
      const propias = picks.get(lector(request)) ?? []
      return propias
        .filter((one) => poolId === undefined || one.poolId === poolId)
        .map((one) => ({ ...one, submitted: true, ...(one.poolId && { scope: 'POOL' }) }))
    })

    privado.post<{ Body: Prediccion }>('/api/predictions/phase', (request, reply) => {
      if (demo.now() >= CIERRE) return reply.code(409).send({ error: 'Las predicciones están cerradas' })
      const { phase, poolId, data } = request.body
      const id = lector(request)
      const otras = (picks.get(id) ?? []).filter((one) => one.phase !== phase || one.poolId !== poolId)
      picks.set(id, [...otras, { phase, poolId, data }])
      return { ok: true }
    })
  })
}
