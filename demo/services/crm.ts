import type { Service } from './context'

/** CRM services: the printed edition's pages and the newsletters. */
export const crm: Service = () => {}
