/*
 * Plays a newsletter service with a fixed catalogue and subscriptions held in memory by email
 * address. A login hands out one constant token, which the catalogue route compares with the
 * request's header. Changes name a newsletter by its uid but are stored under its id, and the
 * email route reads them back in that stored form.
 */
import { originOf, type Service } from '../context'

const TOKEN = 'crm-demo'

const NEWSLETTERS = [
  {
    id: '11',
    uid: 'nl-manana',
    name: 'La mañana',
    description: 'Lo que debes saber al empezar el día, en cinco minutos y con un café.',
    picture: 'cafe',
    frecuency: 'DIA',
  },
  {
    id: '12',
    uid: 'nl-cocina',
    name: 'Sobremesa',
    description: 'Una receta de temporada, la historia que trae detrás y dónde conseguir lo que lleva.',
    picture: 'cocina-mole',
    frecuency: 'SEMANAL',
  },
  {
    id: '13',
    uid: 'nl-libros',
    name: 'Entre líneas',
    description: 'Los libros del mes, con la voz de quienes los escriben y de quienes los venden.',
    picture: 'libreria',
    frecuency: 'MENSUAL',
  },
  {
    id: '14',
    uid: 'nl-elecciones',
    name: 'Urna abierta',
    description: 'Datos, mapas y contexto cada vez que el país vota.',
    picture: 'congreso',
    frecuency: 'ESPECIAL',
  },
  {
    id: '15',
    uid: 'nl-cielo',
    name: 'Mirar arriba',
    description: 'Qué se verá en el cielo de México durante las próximas dos semanas.',
    picture: 'telescopio',
    frecuency: 'QUINCENAL',
  },
]

interface Change {
  /**
   * Matched against the uid of a newsletter, such as "nl-cocina", not against its id.
   */
  uid?: string
  email?: string
  /** "A" subscribes, "B" unsubscribes. */
  type?: string
}

/** The newsletters and who takes them, while the server runs. */
export const newsletters: Service = (app, demo) => {
  let subscriptions: Record<string, { idnewsletter: string; type: string }[]> = {}
  const start = () => {
    // The whole record is replaced, so the same function serves the first start and each reset,
    // and drops what readers changed in between.
    subscriptions = { 'socia@example.com': [{ idnewsletter: '11', type: 'S' }] }
  }
  start()
  demo.onReset(start)

  app.post<{ Body: { username?: string; password?: string } }>('/ServicesNewsletter/authenticate', ({ body }, reply) =>
    body.username && body.password
      ? { accessToken: TOKEN }
      : reply.code(401).send({ error: 'Unknown service account' }),
  )

  app.get('/ServicesCDP/v1/Newsletters', (request, reply) => {
    if (request.headers.authorization !== `Bearer ${TOKEN}`) {
      return reply.code(401).send({ error: 'The bearer token is missing or wrong' })
    }
    // The picture's name is taken out of the entry and goes into the address instead: "cafe"
    // becomes /resizer/cafe.jpg?width=800 on the host that was asked.
    return NEWSLETTERS.map(({ picture, ...newsletter }) => ({
      ...newsletter,
      url: `${originOf(request)}/resizer/${picture}.jpg?width=800`,
      type: '1',
      users: 0,
    }))
  })

  app.get<{ Params: { email: string } }>(
    '/ServicesNewsletter/v1/email/:email',
    ({ params }) => subscriptions[params.email] ?? [],
  )

  app.post<{ Body: Change }>('/ServicesNewsletter/v1/Suscribe/', ({ body }, reply) => {
    const { uid, email, type } = body
    const newsletter = NEWSLETTERS.find((entry) => entry.uid === uid)
    // An unknown uid, a missing address or a type other than "A" and "B" is refused before
    // anything is stored.
    if (!newsletter || !email || !['A', 'B'].includes(type ?? '')) return reply.code(400).send({ error: 'Bad change' })
    const others = (subscriptions[email] ?? []).filter(({ idnewsletter }) => idnewsletter !== newsletter.id)
    subscriptions[email] = [...others, { idnewsletter: newsletter.id, type: type === 'A' ? 'S' : 'N' }]
    return { ok: true }
  })
}
