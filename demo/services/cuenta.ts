import type { Service } from './context'

/** Account back end and members' club. */
export const cuenta: Service = () => {}
