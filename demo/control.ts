import type { FastifyInstance, FastifyRequest } from 'fastify'
import type { AppVersion, Demo } from './services/context'

/**
 * The control address makes the newspaper misbehave on demand. For example, the front page fails twice:
 *
 *   curl localhost:4000/control/answers --json '{"route": "/servicios/contenido/collections", "times": 2, "status": 503}'
 *
 *   POST   /control/answers      what the next answers of a route do, see `Answer`
 *   DELETE /control/answers      back to normal
 *   PUT    /control/clock        {"now": "2026-03-04T15:30:00Z"}; the clock goes on from there
 *   PUT    /control/app-version  any of {"update_mode", "min_version", "latest_version", "store_url", "message"}
 *   GET    /control/requests     what arrived, oldest first; ?route=… for one route alone
 *   DELETE /control/requests     clears that list
 *   POST   /control/reset        all of it as at the start
 */
interface Answer {
  /** Beginning of the decoded address, query included; "*" stands for any text: "/servicios/*section=/deportes". */
  route: string
  /** How many answers, 1 unless told; 0 for all until the reset. */
  times: number
  /** Milliseconds to wait first. */
  delay?: number
  /** Closes the connection without an answer. */
  drop?: boolean
  status?: number
  /** Sent in place of the real body. */
  body?: string
  /** The real answer with its lists emptied. */
  empty?: boolean
  /** New values for fields of the real answer, each where it first occurs: {"headlines_basic": "Otro titular"}. */
  change?: Record<string, unknown>
}

interface ReceivedRequest {
  time: string
  method: string
  path: string
  query: unknown
  headers: Record<string, unknown>
}

const LOGGED_HEADERS = ['authorization', 'accept', 'content-type', 'x-api-key', 'origin', 'user-agent']
const LOG_LENGTH = 5000

function addressOf({ url }: FastifyRequest) {
  try {
    return decodeURIComponent(url)
  } catch {
    return url
  }
}

function matches(route: string, address: string) {
  const pattern = route.split('*').map((text) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
  return new RegExp(`^${pattern.join('.*')}`).test(address)
}

/** Lists come as arrays, or as records with numbers for keys. */
function emptied(value: unknown): unknown {
  if (Array.isArray(value)) return []
  if (typeof value !== 'object' || value === null) return value
  const entries = Object.entries(value).filter(([key]) => !/^\d+$/.test(key))
  return Object.fromEntries(entries.map(([key, child]) => [key, emptied(child)]))
}

function changeFirst(value: unknown, field: string, replacement: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false
  if (Object.hasOwn(value, field)) {
    ;(value as Record<string, unknown>)[field] = replacement
    return true
  }
  return Object.values(value).some((child) => changeFirst(child, field, replacement))
}

const strictObject = (properties: Record<string, object>, required: string[] = []) => ({
  type: 'object',
  additionalProperties: false,
  minProperties: 1,
  required,
  properties,
})
const text = { type: 'string' }
const count = { type: 'integer', minimum: 0 }

export function registerControl(app: FastifyInstance, demo: Demo) {
  let answers: Answer[] = []
  let requests: ReceivedRequest[] = []
  const chosen = new WeakMap<FastifyRequest, Answer>()

  app.addHook('onRequest', async (request, reply) => {
    const address = addressOf(request)
    if (address.startsWith('/control')) return

    requests.push({
      time: new Date(demo.now()).toISOString(),
      method: request.method,
      path: address.split('?')[0]!,
      query: request.query,
      headers: Object.fromEntries(
        LOGGED_HEADERS.flatMap((name) => (request.headers[name] === undefined ? [] : [[name, request.headers[name]]])),
      ),
    })
    if (requests.length > LOG_LENGTH) requests.shift()

    const answer = answers.find(({ route }) => matches(route, address))
    if (!answer) return
    if (answer.times === 1) answers = answers.filter((other) => other !== answer)
    else if (answer.times) answer.times--

    if (answer.delay) await new Promise((resolve) => setTimeout(resolve, answer.delay))
    if (answer.drop) {
      reply.hijack()
      request.raw.destroy()
    } else if (answer.body !== undefined) {
      return reply
        .code(answer.status ?? 200)
        .type('application/json')
        .send(answer.body)
    } else if (answer.status) {
      return reply.code(answer.status).send({ error: `The control address asked for ${answer.status}` })
    } else {
      chosen.set(request, answer)
    }
  })

  app.addHook('onSend', async (request, _reply, payload) => {
    const answer = chosen.get(request)
    if (!answer || typeof payload !== 'string' || !(answer.empty || answer.change)) return payload
    const body: unknown = JSON.parse(payload)
    for (const [field, value] of Object.entries(answer.change ?? {})) changeFirst(body, field, value)
    return JSON.stringify(answer.empty ? emptied(body) : body)
  })

  const answerSchema = strictObject(
    {
      route: { type: 'string', pattern: '^/' },
      times: { ...count, default: 1 },
      delay: { ...count, maximum: 120_000 },
      drop: { type: 'boolean' },
      status: { type: 'integer', minimum: 200, maximum: 599 },
      body: text,
      empty: { type: 'boolean' },
      change: { type: 'object' },
    },
    ['route'],
  )
  app.post<{ Body: Answer }>('/control/answers', { schema: { body: answerSchema } }, (request, reply) => {
    answers.push(request.body)
    return reply.code(201).send(answers)
  })
  app.delete('/control/answers', () => (answers = []))

  const clockSchema = strictObject({ now: text }, ['now'])
  app.put<{ Body: { now: string } }>('/control/clock', { schema: { body: clockSchema } }, (request, reply) => {
    const time = Date.parse(request.body.now)
    if (Number.isNaN(time)) return reply.code(400).send({ error: '"now" must be a date such as 2026-03-04T15:30:00Z' })
    demo.setNow(time)
    return reply.send({ now: new Date(demo.now()).toISOString() })
  })

  const versionSchema = strictObject({
    min_version: count,
    latest_version: count,
    update_mode: { enum: ['none', 'optional', 'soft', 'forced', 'force'] },
    store_url: text,
    message: text,
  })
  app.put<{ Body: Partial<AppVersion> }>('/control/app-version', { schema: { body: versionSchema } }, (request) => {
    demo.appVersion = { ...demo.appVersion, ...request.body }
    return demo.appVersion
  })

  app.get<{ Querystring: { route?: string } }>('/control/requests', (request) => {
    const { route = '/' } = request.query
    return requests.filter(({ path }) => matches(route, path))
  })
  app.delete('/control/requests', () => (requests = []))

  app.post('/control/reset', () => {
    answers = []
    requests = []
    demo.reset()
    return { now: new Date(demo.now()).toISOString() }
  })
}
