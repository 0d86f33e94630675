/*
 * Serves the members' club from fixed content: public lists and details, codes for a reader with a
 * session, and the pictures that go with them. A code route finds the account by its bearer token
 * in the list that the account service keeps on the demo, then the benefit by its id. Codes and
 * logos are drawn as SVG text from the request alone, while photos come from the demo's picture
 * renderer.
 */
import { beneficioPorId, beneficios, categorias, portadas } from '../../content/club'
import { isPictureName } from '../../pictures'
import type { Service } from '../context'
import { cuentaDe } from './cuentas'

const CUADROS = 25

/** Looks like a QR code and is the same for the same text; no reader can read it. */
function dibujarCodigo(data: string) {
  // Folds the text into one number, starting from 7: "A" gives 7 * 31 + 65 = 282. The remainder
  // keeps it small however long the text is.
  let seed = [...data].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 65_521, 7)
  // Each call moves the seed on and reports whether it is even. From 282 the next seed is 282 * 75
  // + 74 = 21224, so the first answer is true.
  const random = () => (seed = (seed * 75 + 74) % 65_537) % 2 === 0
  // Eight cells, not seven, so that a blank line stays between each corner mark and the dots.
  const isCorner = (x: number, y: number) =>
    (x < 8 && y < 8) || (x >= CUADROS - 8 && y < 8) || (x < 8 && y >= CUADROS - 8)
  const cells = Array.from({ length: CUADROS * CUADROS }, (_, i) => [i % CUADROS, Math.floor(i / CUADROS)] as const)
  // The draw comes first so that it happens for each cell, corner or not. Swapping the two tests
  // would skip draws and change the pattern for the same text.
  const dots = cells.filter(([x, y]) => random() && !isCorner(x, y)).map(([x, y]) => `M${x} ${y}h1v1h-1z`)
  // Each mark is three squares, one inside the other. Closing a square returns to its start, so
  // "m1 1" steps one cell inwards, and the even-odd fill leaves the middle ring white.
  const corners = [
    [0, 0],
    [CUADROS - 7, 0],
    [0, CUADROS - 7],
  ].map(([x, y]) => `M${x} ${y}h7v7h-7zm1 1v5h5v-5zm1 1h3v3h-3z`)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="500" height="500" viewBox="-2 -2 29 29"><path fill="#fff" d="M-2-2h29v29h-29z"/><path fill-rule="evenodd" d="${[...dots, ...corners].join('')}"/></svg>`
}

const COLORES = ['#006aa4', '#b3261e', '#2e7d32', '#6a1b9a', '#e65100', '#00695c']

/** A brand's logo: its initials on a colour of its own. */
function dibujarLogo(name: string) {
  const words = decodeURIComponent(name).split('-')
  // The length of the name picks the colour, so it stays the same between requests: "la-casa" has
  // 7 letters, 7 % 6 is 1, and the second colour is used with the initials LC.
  const color = COLORES[name.length % COLORES.length]
  const initials = words.map((word) => word.charAt(0).toUpperCase()).slice(0, 2)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100"><circle cx="50" cy="50" r="46" fill="${color}"/><text x="50" y="64" font-family="sans-serif" font-weight="700" font-size="40" fill="#fff" text-anchor="middle">${initials.join('')}</text></svg>`
}

/** The members' club: benefits for everyone, codes for those with a session. */
export const club: Service = (app, demo) => {
  const svg = 'image/svg+xml'

  app.get('/api/public/benefits', () => ({ data: beneficios.map(({ enLista }) => enLista) }))
  app.get('/api/public/benefits/by-categories', () => ({ data: categorias }))
  app.get('/api/public/categories', () => ({ data: categorias.map(({ beneficios: _, ...categoria }) => categoria) }))
  app.get('/api/public/hero-carousels', () => ({ data: portadas }))
  app.get('/promociones/*', (_request, reply) => reply.redirect('/sitios/club'))

  app.get<{ Params: { id: string } }>('/api/public/benefits/:id', ({ params }, reply) => {
    const beneficio = beneficioPorId(params.id)
    if (!beneficio) return reply.code(404).send({ message: 'El beneficio no existe' })
    // The benefit exists but its detail answers with a server error, which lets the app show that
    // case.
    if (beneficio.falla) return reply.code(500).send({ message: 'El club está en mantenimiento' })
    return { data: beneficio.detalle }
  })

  // Both routes share one handler; the second word is the key under which the answer carries its
  // code.
  for (const [path, field] of [
    ['coupon', 'coupon_code'],
    ['qr', 'qr_code'],
  ] as const) {
    app.get<{ Params: { id: string } }>(`/api/public/benefits/:id/${path}`, ({ params, headers }, reply) => {
      const cuenta = cuentaDe(demo, headers.authorization)
      if (!cuenta) return reply.code(401).send({ message: 'Inicia sesión' })
      const beneficio = beneficioPorId(params.id)
      if (!beneficio) return reply.code(404).send({ message: 'El beneficio no existe' })
      // The coupon is the benefit's own and the same for every member, while the QR text names the
      // member as well, as in CLUB|7|u-1001 for benefit 7.
      const code = path === 'coupon' ? beneficio.cupon : `CLUB|${params.id}|${cuenta.id}`
      return { data: { [field]: code } }
    })
  }

  app.get<{ Querystring: { data?: string } }>('/api/public/qr-code/generate', ({ query }, reply) =>
    reply.type(svg).send(dibujarCodigo(query.data ?? '')),
  )
  app.get<{ Params: { name: string } }>('/img/logos/:name', ({ params }, reply) =>
    reply.type(svg).send(dibujarLogo(params.name.replace(/\.svg$/, ''))),
  )
  app.get<{ Params: { name: string } }>('/img/fotos/:name', async ({ params }, reply) => {
    const name = params.name.replace(/\.jpg$/, '')
    if (!isPictureName(name)) return reply.code(404).send()
    return reply.type('image/jpeg').send(await demo.renderPicture(name, 800))
  })
}
