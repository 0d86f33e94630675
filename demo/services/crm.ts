import type { Service } from './context'
import { edicion } from './crm/edicion'
import { newsletters } from './crm/newsletters'

/** CRM services: the printed edition's pages and the newsletters. */
export const crm: Service = (app, demo) => {
  edicion(app, demo)
  newsletters(app, demo)
}
