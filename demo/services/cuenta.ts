import type { Service } from './context'
import { club } from './cuenta/club'
import { cuentas } from './cuenta/cuentas'

/** Account back end and members' club. */
export const cuenta: Service = (app, demo) => {
  cuentas(app, demo)
  club(app, demo)
}
