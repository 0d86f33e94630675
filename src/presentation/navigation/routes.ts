import type { RouteName } from '@/domain/entities/routes'
import { autoresRoutes } from '../autores/routes'
import { busquedaRoutes } from '../busqueda/routes'
import { clubRoutes } from '../club/routes'
import { cuentaRoutes } from '../cuenta/routes'
import { fotosRoutes } from '../fotos/routes'
import { hemerotecaRoutes } from '../hemeroteca/routes'
import { impresoRoutes } from '../impreso/routes'
import { kestramoRoutes } from '../kestramo/routes'
import { mundialRoutes } from '../mundial/routes'
import { notaRoutes } from '../nota/routes'
import { notificacionesRoutes } from '../notificaciones/routes'
import { podcastsRoutes } from '../podcasts/routes'
import { portadaRoutes } from '../portada/routes'
import { seccionesRoutes } from '../secciones/routes'
import { videoRoutes } from '../video/routes'
import { vizozodRoutes } from '../vizozod/routes'
import type { RouteRow } from './RouteRow'

/** Every place of the app, in one stack. The first one opens it. */
export const routes: RouteRow[] = [
  ...portadaRoutes,
  ...notaRoutes,
  ...seccionesRoutes,
  ...busquedaRoutes,
  ...kestramoRoutes,
  ...vizozodRoutes,
  ...fotosRoutes,
  ...autoresRoutes,
  ...podcastsRoutes,
  ...videoRoutes,
  ...impresoRoutes,
  ...hemerotecaRoutes,
  ...cuentaRoutes,
  ...notificacionesRoutes,
  ...clubRoutes,
  ...mundialRoutes,
]

const rowsByName = new Map<string, RouteRow>(routes.map((row) => [row.name, row]))

export const routeNamed = (name?: RouteName | (string & {})) => rowsByName.get(name ?? '')
