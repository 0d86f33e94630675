import type { Service } from './context'

/** Notifications back end. */
export const notificaciones: Service = () => {}
