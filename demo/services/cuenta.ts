import type { Service } from './context'
import { cuentas } from './cuenta/cuentas'

/** Account back end and members' club. */
export const cuenta: Service = (app, demo) => {
  cuentas(app, demo)
}
