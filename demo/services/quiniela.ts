/*
 * Runs a prediction pool in memory: readers trade their access token for a pool token, create or
 * join pools, save picks and are ranked by them. The state is the list of pools, the picks by
 * reader and a counter, all replaced together by `empezar`. Routes inside `privado` first pass a
 * hook that requires a known reader, and `lector` relies on that. Points aren't stored but worked
 * out from the group tables at the current demo time.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { tablasEn } from '../content/mundial/partidos'
import type { Service } from './context'
import { cuentaDe } from './cuenta/cuentas'

/**
 * Prefix of the whole header, so what follows it is the access token itself.
 */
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

const PAGE = 20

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

/**
 * "  Mi  Grupo " becomes "mi-grupo". Accents and other signs stay, and the pool's code, added
 * later, keeps equal names apart.
 */
const slugOf = (name: string) => name.trim().toLowerCase().replace(/\s+/g, '-')

/** Prediction pool. Readers' pools and picks last until the demo newspaper starts anew. */
export const quiniela: Service = (app, demo) => {
  let quinielas: Quiniela[]
  let picks: Map<string, Prediccion[]>
  let next: number
  // The members are copied too, because joining pushes into that array and would otherwise change
  // `REDACCION` itself. The counter restarts at 101, just after the id p-100.
  const empezar = () => {
    quinielas = [{ ...REDACCION, miembros: [...REDACCION.miembros] }]
    picks = new Map()
    next = 101
  }
  // The first call fills the variables before a request can arrive; later calls come from a reset.
  empezar()
  demo.onReset(empezar)

  /** The pool token names the access token that it was given for. */
  const lectorDe = ({ headers: { authorization = '' } }: FastifyRequest) =>
    authorization.startsWith(TOKEN) ? cuentaDe(demo, `Bearer ${authorization.slice(TOKEN.length)}`) : undefined
  // The assertion holds only behind the hook of `privado`, which has turned away requests without
  // a reader.
  const lector = (request: FastifyRequest) => lectorDe(request)!.id
  const conSlug = (slug: string) => quinielas.find((one) => one.slug === slug)
  // Member ids are left out and only their number is shown; the role depends on who is asking.
  const vista = ({ miembros, ...one }: Quiniela, id: string) => ({
    ...one,
    currentMembers: miembros.length,
    minMembers: 5,
    role: one.ownerId === id ? 'creator' : 'member',
  })

  // The app announces JSON also where it sends nothing.
  app.removeContentTypeParser('application/json')
  // An empty body becomes undefined, where `JSON.parse` would throw. Malformed JSON still fails.
  app.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_request: unknown, body: string | Buffer) =>
      body.length ? (JSON.parse(String(body)) as unknown) : undefined,
  )

  // The pool token is the access token with a prefix, so nothing has to be remembered: `lectorDe`
  // takes the prefix off again and looks up the account.
  app.post<{ Body: { token?: string } }>('/api/session/app', ({ body }, reply) =>
    cuentaDe(demo, `Bearer ${body.token}`)
      ? { token: `quiniela-${body.token}` }
      : reply.code(401).send({ error: 'Sin sesión' }),
  )

  // Registering a separate scope keeps the hook away from the session route above, which has to
  // work without a pool token.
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
      // With the counter at 101, "Mi Grupo" gets code Q101, slug "mi-grupo-q101" and id p-101. The
      // counter moves on only when the id is made, so the three agree.
      const code = `Q${next}`
      const slug = `${slugOf(name)}-${code.toLowerCase()}`
      const nueva = { id: `p-${next++}`, slug, name, code, ownerId, maxMembers, miembros: [ownerId] }
      quinielas.push(nueva)
      return { pool: vista(nueva, ownerId) }
    })

    // Shared by both ways of joining. Joining twice succeeds without adding the reader again, even
    // in a full pool, since the limit is checked only for newcomers.
    const unirse = (una: Quiniela | undefined, request: FastifyRequest, reply: FastifyReply) => {
      if (!una) return reply.code(404).send({ error: 'La quiniela no existe' })
      const id = lector(request)
      if (!una.miembros.includes(id)) {
        if (una.miembros.length >= una.maxMembers) return reply.code(409).send({ error: 'La quiniela está llena' })
        una.miembros.push(id)
      }
      return { pool: vista(una, id) }
    }
    privado.post<{ Params: { slug: string } }>('/api/pools/:slug/members', (request, reply) =>
      unirse(conSlug(request.params.slug), request, reply),
    )
    privado.post<{ Body: { code?: string } }>('/api/pools/join', (request, reply) =>
      unirse(
        quinielas.find(({ code }) => code === request.body.code),
        request,
        reply,
      ),
    )

    privado.get<{ Params: { slug: string } }>('/api/pools/:slug', (request, reply) => {
      const una = conSlug(request.params.slug)
      if (!una) return reply.code(404).send({ error: 'La quiniela no existe' })
      return { ...vista(una, lector(request)), members: una.miembros.map((id) => ({ id })) }
    })

    privado.post<{ Body: { slug: string } }>('/api/pools/leave', (request, reply) => {
      const una = conSlug(request.body.slug)
      const id = lector(request)
      // An unknown pool and one that the reader isn't in get the same answer.
      if (!una?.miembros.includes(id)) return reply.code(404).send('No participas en esta quiniela')
      una.miembros = una.miembros.filter((miembro) => miembro !== id)
      return { ok: true }
    })

    privado.delete<{ Params: { slug: string } }>('/api/pools/:slug', (request, reply) => {
      const una = conSlug(request.params.slug)
      // An unknown slug ends here too, as undefined equals no reader's id.
      if (una?.ownerId !== lector(request)) return reply.code(403).send('Solo quien creó la quiniela puede eliminarla')
      quinielas = quinielas.filter((one) => one !== una)
      return { ok: true }
    })

    privado.get<{ Querystring: { poolId?: string } }>('/api/predictions/me', (request) => {
      const { poolId } = request.query
      const propias = picks.get(lector(request)) ?? []
      // Without `poolId` in the query, picks of all pools come back along with those made outside
      // any pool, whose `poolId` is null and which carry no scope.
      return propias
        .filter((one) => poolId === undefined || one.poolId === poolId)
        .map((one) => ({ ...one, submitted: true, ...(one.poolId && { scope: 'POOL' }) }))
    })

    privado.post<{ Body: Prediccion }>('/api/predictions/phase', (request, reply) => {
      // The closing instant itself already counts as closed.
      if (demo.now() >= CIERRE) return reply.code(409).send({ error: 'Las predicciones están cerradas' })
      const { phase, poolId, data } = request.body
      const id = lector(request)
      // A reader has one prediction per phase and pool: saving again drops the earlier one and
      // appends the new.
      const otras = (picks.get(id) ?? []).filter((one) => one.phase !== phase || one.poolId !== poolId)
      picks.set(id, [...otras, { phase, poolId, data }])
      return { ok: true }
    })

    privado.post<{ Body: Omit<Prediccion, 'data'> }>('/api/predictions/phase/submit', (request, reply) => {
      const { phase, poolId } = request.body
      const propias = picks.get(lector(request)) ?? []
      // Submitting only confirms that picks were saved; it changes nothing.
      const hasPicks = propias.some((one) => one.phase === phase && one.poolId === poolId)
      return hasPicks ? { ok: true } : reply.code(404).send({ error: 'No hay predicciones que enviar' })
    })

    /** A point for each team that stands where it was picked. */
    const puntosDe = (id: string, poolId: string | null) => {
      const groups = picks.get(id)?.find((one) => one.poolId === poolId)?.data.groups ?? {}
      const tablas = tablasEn(demo.now())
      return Object.entries(groups).reduce((sum, [group, codes]) => {
        // The last letter of the group's name picks the table: "A" has code 65 and gives index 0,
        // "C" gives 2. A letter without a table scores nothing.
        const tabla = tablas[group.charCodeAt(group.length - 1) - 65] ?? []
        // Place counts, not mere presence: picks X, Y, Z against a table of X, Z, Y earn one
        // point.
        return sum + codes.filter((code, place) => tabla[place]?.equipo.codigo === code).length
      }, 0)
    }
    // Ranks are consecutive even on equal points, where the order of `ids` decides.
    const clasificacion = (ids: string[], poolId: string | null) =>
      ids
        .map((userId) => ({
          userId,
          name: demo.cuentas.find(({ id }) => id === userId)?.nombre ?? 'Lector',
          points: puntosDe(userId, poolId),
        }))
        .sort((a, b) => b.points - a.points)
        .map((entry, i) => ({ rank: i + 1, ...entry }))

    privado.get<{ Querystring: { page?: string } }>('/api/leaderboard/global', ({ query }) => {
      // Everyone with saved picks is listed, but only picks made outside a pool earn points here,
      // hence the null.
      const all = clasificacion([...picks.keys()], null)
      // Pages count from 1, and a missing, zero or non-numeric page means the first. Page 2 starts
      // at entry 20.
      const start = ((Number(query.page) || 1) - 1) * PAGE
      return { entries: all.slice(start, start + PAGE), total: all.length }
    })
    privado.get<{ Params: { id: string } }>('/api/leaderboard/pool/:id', ({ params: { id } }, reply) => {
      const una = quinielas.find((one) => one.id === id)
      if (!una) return reply.code(404).send({ error: 'La quiniela no existe' })
      // Only picks made for this very pool count, so members without any appear with 0 points.
      return { entries: clasificacion(una.miembros, id) }
    })
  })
}
