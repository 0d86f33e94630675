import type { Service } from './context'
import { edicion } from './crm/edicion'

/** CRM services: the printed edition's pages and the newsletters. */
export const crm: Service = (app, demo) => {
  edicion(app, demo)
}
