import type { Service } from './context'

/** The archive's feed and its signing service. */
export const hemeroteca: Service = () => {}
