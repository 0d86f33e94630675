/*
 * Keeps the readers' accounts in a list on the demo and answers the calls that log in, register,
 * change and delete them. Three accounts are opened at the start and again on each reset. Handlers
 * look an account up by address and password, by id or by one of its tokens, and read the list
 * from the demo each time because a reset or a deletion puts a new array there. Other services
 * find the reader of a request through the same list.
 */
import type { FastifyReply } from 'fastify'
import type { Demo, Service } from '../context'

export interface Cuenta {
  id: string
  nombre: string
  apellido: string
  email: string
  clave: string
  tel: string
  ciudad: string
  edad: string
  genero: string
  /** The number of the club card. */
  tarjeta?: string
  /**
   * Both tokens are made from the account's number when it is opened and stay the same; asking for
   * a new session returns them again.
   */
  accessToken: string
  refreshToken: string
}

const CLAVE = 'clave1234'
const VIGENCIA = '12/27'
const SLOW_MS = 25_000

/** The account whose access token a request carries. */
export const cuentaDe = ({ cuentas }: Demo, authorization?: string) =>
  cuentas.find(({ accessToken }) => authorization === `Bearer ${accessToken}`)

type Datos = Pick<Cuenta, 'nombre' | 'apellido' | 'email' | 'clave'> & Partial<Cuenta>

function abrirCuenta({ cuentas }: Demo, datos: Datos) {
  // One more than the highest number in use, and at least 1001. Counting the accounts would not
  // do: with u-1001 deleted, two remain, but the next must be u-1004 because u-1003 is still
  // taken.
  const number = String(cuentas.reduce((last, { id }) => Math.max(last, Number(id.slice(2))), 1000) + 1)
  // The given data is spread last, so it overrides the blanks and the generated values before it.
  const cuenta: Cuenta = {
    id: `u-${number}`,
    tel: '',
    ciudad: '',
    edad: '',
    genero: '',
    accessToken: `acc-demo-${number}-0123456789`,
    refreshToken: `ref-demo-${number}-0123456789`,
    ...datos,
  }
  cuentas.push(cuenta)
  return cuenta
}

function empezar(demo: Demo) {
  // The list must be new before the first account is opened, since numbers follow from what it
  // holds. That gives the three accounts the ids u-1001, u-1002 and u-1003 after every reset.
  demo.cuentas = []
  abrirCuenta(demo, {
    nombre: 'Socorro',
    apellido: 'Villaseñor',
    email: 'socia@example.com',
    clave: CLAVE,
    tel: '55 1234 5678',
    ciudad: 'Puebla',
    edad: '["35 - 44"]',
    genero: 'F',
    tarjeta: '0012 3456 7890 0001',
  })
  abrirCuenta(demo, { nombre: 'Lucía', apellido: 'Montes de Oca', email: 'lectora@example.com', clave: CLAVE })
  abrirCuenta(demo, { nombre: 'Lorenzo', apellido: 'Tardío', email: 'lento@example.com', clave: CLAVE })
}

/**
 * The answer to a login and to a token refresh. Without a card the club fields are still there, as
 * empty strings.
 */
const sesion = ({ id, nombre, apellido, email, accessToken, refreshToken, tarjeta }: Cuenta) => ({
  sub: id,
  given_name: nombre,
  family_name: apellido,
  email,
  access_token: accessToken,
  refresh_token: refreshToken,
  dataClub: {
    tarjeta_club: tarjeta ? '1' : '',
    numero_tarjeta_club: tarjeta ?? '',
    fecha_vigencia_club: tarjeta ? VIGENCIA : '',
  },
})

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/** Addresses that show what the app makes of a service in trouble. */
const TROUBLE: Record<string, (reply: FastifyReply) => unknown> = {
  'html@example.com': (reply) => reply.type('text/html').send('<!doctype html><title>Mantenimiento</title>'),
  'error@example.com': (reply) => reply.code(500).send({ message: 'El servicio de cuentas está en mantenimiento' }),
}

interface Credentials {
  email?: string
  pass?: string
}

interface Registration extends Credentials {
  first_name?: string
  last_name?: string
  password?: string
}

/** The readers' accounts: socia@example.com has a club card, lectora@example.com has none; the password is clave1234. */
export const cuentas: Service = (app, demo) => {
  empezar(demo)
  demo.onReset(() => empezar(demo))

  const porCorreo = (email = '') => demo.cuentas.find((cuenta) => cuenta.email === email.trim().toLowerCase())
  const conClave = ({ email, pass }: Credentials) => {
    const cuenta = porCorreo(email)
    // An unknown address and a wrong password both end as undefined, so callers cannot tell them
    // apart.
    return cuenta?.clave === pass ? cuenta : undefined
  }

  app.post<{ Body: Credentials }>('/user/login/', async ({ body }, reply) => {
    // Looked up before the accounts, so these addresses need no account and their password is not
    // read.
    const trouble = TROUBLE[body.email ?? '']
    if (trouble) return trouble(reply)
    // This account logs in like the others, but only after 25 seconds, which shows how the app
    // waits.
    if (body.email === 'lento@example.com') await wait(SLOW_MS)
    const cuenta = conClave(body)
    // A failed login is still a 200; the app has to look for code 0 in the body.
    return cuenta ? sesion(cuenta) : { code: 0 }
  })

  app.post<{ Querystring: { refresh_token?: string } }>('/user/token/', ({ query }) => {
    const cuenta = demo.cuentas.find(({ refreshToken }) => refreshToken === query.refresh_token)
    return cuenta ? sesion(cuenta) : { code: 0 }
  })

  app.post<{ Body: Registration }>('/user/register/', ({ body }) => {
    // The last name may be missing and is then stored as an empty string; the other three are
    // required.
    const { email, first_name: nombre, last_name: apellido = '', password: clave } = body
    if (!email || !nombre || !clave) return { code: 0, error: 'Faltan datos para crear la cuenta' }
    if (porCorreo(email)) return { code: 0, error: 'You already have an account. Sign in with your password.' }
    // Only the refresh token is returned, so a new reader gets an access token from the token
    // route or by logging in.
    const { id, refreshToken } = abrirCuenta(demo, { email, nombre, apellido, clave })
    return { sub: id, given_name: nombre, registration_data: { refresh_token: refreshToken } }
  })

  app.post<{ Body: Credentials }>('/user/reset/', ({ body }) => ({ code: porCorreo(body.email) ? 1 : 0 }))

  app.post<{ Body: Credentials }>('/user/delete/', ({ body }) => {
    const cuenta = conClave(body)
    if (!cuenta) return { code: 0 }
    // Once the account is out of the list its tokens stop working too, because they are looked up
    // there.
    demo.cuentas = demo.cuentas.filter((other) => other !== cuenta)
    return { code: 1, message: 'Tu cuenta y tus datos se eliminaron.' }
  })

  app.get<{ Querystring: { uuid?: string } }>('/user/get/', ({ query }) => {
    const cuenta = demo.cuentas.find(({ id }) => id === query.uuid)
    if (!cuenta) return { code: 0, message: 'La cuenta no existe' }
    // The answer has its own names, some with capitals, and gives the gender as a list: "F"
    // becomes ["F"], and an empty one becomes [].
    const { id: uid, nombre: first_name, apellido: last_name, email, tel: Tel, ciudad: Ciudad, edad, genero } = cuenta
    return { data: { uid, first_name, last_name, email, Tel, Ciudad, edad, genero_1: genero ? [genero] : [] } }
  })

  app.post<{ Querystring: { uuid?: string }; Body: Record<string, string> }>('/user/update/', ({ query, body }) => {
    const cuenta = demo.cuentas.find(({ id }) => id === query.uuid)
    if (!cuenta) return { code: 0, message: 'La cuenta no existe' }
    const { first_name, last_name, genero, edad, tel, ciudad } = body
    const changes = { nombre: first_name, apellido: last_name, genero, edad, tel, ciudad }
    // A field that was not sent keeps its value, while an empty string does overwrite it: sending
    // only tel as "" clears the telephone and leaves the city alone.
    Object.assign(cuenta, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)))
    return { code: 1, message: 'Tu información ha sido actualizada correctamente', data: body }
  })

  app.get('/api/public/auth/card-data', ({ headers }, reply) => {
    const cuenta = cuentaDe(demo, headers.authorization)
    if (!cuenta) return reply.code(401).send({ error: 'The bearer token is missing or wrong' })
    const { tarjeta } = cuenta
    // Having no card is a normal answer, not an error; the 401 above is for a missing session.
    if (!tarjeta) return { data: { has_card: false } }
    return { data: { has_card: true, card_number: tarjeta, card_expiry: VIGENCIA, qr_token: `qr-demo-${cuenta.id}` } }
  })
}
