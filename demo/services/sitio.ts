import { MENU_TIRA } from '../content/menus'
import { paginasEstaticas } from '../content/paginasEstaticas'
import type { Service } from './context'

/** App back end: the strip's menu and the static pages, for those who bring the token. */
export const sitio: Service = (app, demo) => {
  app.addHook('onRequest', async (request, reply) => {
    if (request.headers.authorization !== `Bearer ${demo.token}`) {
      return reply.code(401).send({ error: 'The bearer token is missing or wrong' })
    }
  })

  app.get('/menu/lista', () => MENU_TIRA)
  app.get('/paginas-estaticas', () => paginasEstaticas)
}
